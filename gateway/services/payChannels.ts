/*
 * Lists a rider's ways to pay, sets the preferred one, and signs or cancels their password-free
 * agreements. The state lives on the rider, in `channels` and `defaultChannel`. An account must be
 * opened before it can be signed, and signing goes through `payments`, while cancelling takes
 * effect at once.
 */
import { ALIPAY, openChannel, WALLET } from '../Purse';
import { Refusal } from '../refusal';
import type { Rider } from '../Riders';
import type { Call, Service } from '../service';

const DOUYIN = 23;

/** Their places here are the numbers by which the agreement service knows them. */
const kinds = [
  { kind: WALLET, prefix: 'W', name: '公交钱包' },
  { kind: ALIPAY, prefix: 'A', name: '支付宝免密支付' },
  { kind: 15, prefix: 'X', name: '微信免密支付' },
  { kind: DOUYIN, prefix: 'D', name: '抖音免密支付' },
];

const channelOf = ({ channels }: Rider, kind?: number) => channels.find((one) => one.kind === kind);

/**
 * The number is derived and not stored: for a rider with id 7 the Alipay account is A7. `choose`
 * relies on this to find the kind again.
 */
const accountNo = (rider: Rider, kind: number) =>
  `${kinds.find((one) => one.kind === kind)?.prefix}${rider.id}`;

function channels({ rider }: Call) {
  const signed = rider.channels.filter(({ isSigned }) => isSigned);
  // The default counts only while it is signed; otherwise the first signed channel takes its
  // place. If none is signed, every channel gets `sort` 1.
  const chosen = signed.find(({ kind }) => kind === rider.defaultChannel) ?? signed[0];
  return rider.channels.map((channel) => ({
    accountNo: accountNo(rider, channel.kind),
    cardSubType: channel.kind,
    cardSbuTypeId: channel.kind,
    aliAuth: Number(channel.isSigned),
    sort: channel === chosen ? 0 : 1,
    status: 1,
  }));
}

function choose({ data, rider }: Call): void {
  // A `cardNo` that is none of this rider's numbers clears the default.
  rider.defaultChannel = kinds.find(({ kind }) => accountNo(rider, kind) === data.cardNo)?.kind;
}

const payTypes = ({ rider }: Call) =>
  kinds.map(({ kind, name }) => ({
    cardSbuTypeId: kind,
    cardSbuTypeName: name,
    payTypeName: name,
    cardType: '34',
    isCard: Number(!!channelOf(rider, kind)),
    aliAuth: Number(!!channelOf(rider, kind)?.isSigned),
  }));

function accountFor({ data, rider }: Call) {
  // `signChannel` is an index into `kinds`, not a kind: "1" means Alipay. An index outside the
  // list is refused like an account not yet opened.
  const channel = channelOf(rider, kinds[Number(data.signChannel)]?.kind);
  if (!channel) throw new Refusal('3301', '请先开通电子账户');
  return channel;
}

/** The agreement waits at the vendor's until the rider signs it there. */
function applyToSign(call: Call) {
  const channel = accountFor(call);
  // `isSigned` changes only when this callback runs, so applying alone leaves the channel
  // unsigned.
  const id = call.payments.open(() => void (channel.isSigned = true));
  // Douyin's parameters are a JSON text that holds the id as `prepayid`; the other channels get
  // the bare id.
  return { signParams: channel.kind === DOUYIN ? JSON.stringify({ prepayid: id }) : id };
}

/**
 * `defaultChannel` stays as it is, since `channels` passes over a default that is not signed.
 */
function cancel(call: Call) {
  accountFor(call).isSigned = false;
  return { unsignStatus: '1' };
}

/** The ways to pay for the home city's buses, and their password-free agreements. */
export const payChannels: Service = {
  '/user-account/v1/get-pay-type': payTypes,
  '/user-account/v1/get-pay-channel': channels,
  '/user-account/v1/edit-pay-channel': choose,
  '/user-account/v1/openSaasBak': ({ data, rider }) =>
    void openChannel(rider, Number(data.cardSubType)),
  '/agreement/v1/sign-query': ({ data, rider }) => ({
    signStatus: channelOf(rider, kinds[Number(data.payType)]?.kind)?.isSigned ? '1' : '0',
  }),
  '/agreement/v1/sign-apply': applyToSign,
  '/agreement/v1/unsign-apply': cancel,
};
