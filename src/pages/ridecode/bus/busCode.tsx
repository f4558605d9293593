/*
 * Keeps the bus code on view: it finds the default pay channel, feeds its codes to the card and
 * puts what stands in the way into dialogs. Opening starts the channel search and a request cycle
 * of one minute; the search hands its result to take(), which starts the codes or raises a dialog.
 * The searches and the code feed share cardNo, so it must be set before codes are loaded.
 * Everything reaches the card as partial changes through `draw`.
 */
import { dataOf, listIn } from '@/api/answers';
import { editPayChannel } from '@/api/card';
import { RequestFailure } from '@/api/envelope';
import type { PayChannel } from '@/api/payRecords';
import type { RideCode } from '@/api/rideCode';
import { UnAddMoney } from '@/app/gates/UnAddMoney';
import { askForChannels, askForCodes, forgetPrepared } from '@/codes/busCalls';
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';
import { toastUtil } from '@/components/overlay/toast';
import { Latest } from '@/utils/latest';

import { reportVisit } from '../shared/reportVisit';
import { unpaidRide } from '../shared/unpaidRide';

import { ChannelList } from './ChannelList';
import { lowBalance, openWallet, refusalOf } from './hindrances';
import { outcomeOf, type ChannelChoice, type ChannelOutcome } from './payChannels';

export interface BusCodeView {
  /** What fills the card while no channel is known. */
  next: ChannelOutcome['next'] | 'wait' | 'retry';
  /** It stays on view while a new choice brings none. */
  channel?: PayChannel;
  hex?: string;
  /** The last request for codes failed. */
  hasFailed: boolean;
}

export const nothingYet: BusCodeView = { next: 'wait', hasFailed: false };

const PERIOD_MS = 60_000;

/** Gets the codes of the rider's default pay channel, and tells `draw` what has changed. */
export function busCode(screen: CodeScreen, draw: (change: Partial<BusCodeView>) => void) {
  // Each search gets a check from begin() that tells whether it is still the newest; closing ends
  // them all.
  const choices = new Latest();
  let opened: PayChannel[] = [];
  /** Whose codes are asked for. */
  let cardNo = '';

  const codes = codeFeed<RideCode>({
    load: async () => (await dataOf(askForCodes(cardNo))) ?? [],
    // An empty text becomes undefined, so that the card shows its words in place of a square.
    show: (code) => draw({ hex: code?.qrcode || undefined }),
    loaded([code]) {
      draw({ hasFailed: false });
      // Only a real code removes a hindrance; an empty batch leaves the dialog standing.
      if (code?.qrcode) screen.clear();
      reportVisit();
    },
    failed(failure) {
      draw({ hasFailed: true });
      // Other kinds of failure only set the flag, without a dialog or a toast.
      if (failure instanceof RequestFailure) explain(failure);
    },
  });

  function explain(failure: RequestFailure): void {
    const refusal = refusalOf(failure, offerChannels);
    if (refusal) screen.hinder(refusal);
    else if (screen.isInFront()) toastUtil.reason(failure);
  }

  /** Finds the default channel, and its codes if it can pay for a ride. */
  async function findChannel(): Promise<void> {
    const isCurrent = choices.begin();
    const channels = await dataOf(askForChannels()).then(listIn, toastUtil.reason);
    // A later search or a close may have happened during the wait; an old answer must not
    // overwrite the newer channel.
    if (!isCurrent()) return;
    const choice = channels && outcomeOf(channels);
    // An undefined choice means that the request failed, which is what offers the retry.
    draw({ next: choice?.next ?? 'retry' });
    if (choice && 'channel' in choice) take(choice);
  }

  function take({ channel, next, ...choice }: ChannelChoice): void {
    // Compared before cardNo is overwritten. For the same channel the codes at hand are kept; for
    // another they are forgotten before the new load.
    const isAnother = cardNo !== String(channel.accountNo);
    opened = choice.opened;
    cardNo = String(channel.accountNo);
    draw({ channel });
    if (isAnother) codes.forget();
    if (next === 'codes') codes.load();
    if (next === 'topUp') screen.hinder(lowBalance(topUp));
    if (next === 'payRide') screen.hinder(unpaidRide({ action: '支付' }));
  }

  /** Once the screen is open, only a new answer will do. */
  function choose(): void {
    forgetPrepared();
    void findChannel();
  }

  const leaveForWallet = () => {
    // The refund check takes time, and the rider may have gone to another screen meanwhile.
    if (screen.isInFront()) openWallet();
  };
  const topUp = () =>
    screen.withProgress('请稍后', UnAddMoney(leaveForWallet, undefined, screen.ask));

  function offerChannels(): void {
    screen.ask({
      title: '更换默认支付方式',
      content: <ChannelList channels={opened} onChoose={changeTo} />,
      buttons: [],
      dismissible: true,
      closeMark: true,
    });
  }

  async function changeTo({ accountNo, sort }: PayChannel): Promise<void> {
    screen.dismiss();
    const change = dataOf(editPayChannel({ cardNo: accountNo, sort }));
    const isDone = await screen.withProgress(
      '修改中...',
      change.then(() => true, toastUtil.reason),
    );
    // A failed change has already been told by its toast, and the old channel stays as it was.
    if (!isDone || !choices.isOpen()) return;
    // With an empty number, the next take() counts any numbered channel as another one.
    cardNo = '';
    codes.forget();
    draw({ next: 'wait', channel: undefined });
    choose();
  }

  function open(): void {
    void findChannel();
    codes.every(PERIOD_MS);
  }

  function close(): void {
    choices.close();
    codes.close();
  }

  // refresh steps to the next code of the batch and loads only when none is left.
  return { open, close, choose, refresh: codes.step, offerChannels };
}
