import { store } from '@/app/store';
import type { CodeScreen } from '@/codes/CodeScreen';
import { mayBePaid, unsureUntil } from '@/codes/fares';
import { payQiyuanFare, QIYUAN_DEBT } from '@/codes/qiyuanFare';
import { storedSession } from '@/codes/qiyuanSession';
import { colors } from '@/components/theme';
import { UNPAID_RIDE } from '@/platform/qiyuan/QiyuanSdk';
import { QiyuanTools } from '@/platform/QiyuanTools';
import { pause } from '@/utils/pause';

import { unpaidRide } from '../../shared/unpaidRide';
import type { DrawCode, PartnerCode, PartnerCodes } from '../Partner';
import { partnerFeed } from '../partnerFeed';

import { tellFailure } from './tellFailure';

/** What the SDK gets for deducting a fare: it never says that it is done. */
const DEDUCTION_MS = 3000;

/** Only the rider renews a code, but a sleeping phone keeps none for longer. */
const KEPT_MS = 120_000;

class UnpaidRide extends Error {
  constructor(readonly askedAt: number) {
    super(UNPAID_RIDE);
  }
}

async function load(): Promise<PartnerCode> {
  const { issureCode = '', codePlatform = '' } = (await storedSession()) ?? {};
  const askedAt = Date.now();
  const code = await QiyuanTools.getSelfOnlineQrCode(issureCode, codePlatform);
  if (code === UNPAID_RIDE) throw new UnpaidRide(askedAt);
  return { hex: code?.onlineQrData };
}

/** One that was deducted a moment ago, here or in the records, is not deducted again. */
async function deduct({ askedAt }: UnpaidRide): Promise<void> {
  if (await mayBePaid(QIYUAN_DEBT, askedAt))
    return pause((await unsureUntil(QIYUAN_DEBT)) - Date.now());
  await payQiyuanFare();
  await pause(DEDUCTION_MS);
}

/** The codes of 岐原: a new one whenever the rider asks for it. */
export function qiyuanCodes(screen: CodeScreen, draw: DrawCode): PartnerCodes {
  const codes = partnerFeed({ load, failed: explain }, draw);
  let hasSigned = false;

  function explain(failure: unknown): void {
    if (failure instanceof UnpaidRide) {
      const onPress = () => payAgain(failure);
      screen.ask(unpaidRide({ action: '支付', onPress, accent: colors.primary }));
    } else if (screen.isInFront()) tellFailure(failure);
  }

  async function payAgain(ride: UnpaidRide): Promise<void> {
    await screen.wait('补扣中。。。', deduct(ride));
    codes.refresh();
  }

  async function open(): Promise<void> {
    codes.load();
    hasSigned = !!(await store.get('QYSignWX'));
  }

  async function comeBack(): Promise<void> {
    if (!hasSigned) return;
    await store.save('QYSignWX', false);
    codes.load();
  }

  return {
    open: () => void open(),
    close: codes.close,
    refresh: codes.refresh,
    comeBack,
    wake: () => codes.renewOlderThan(KEPT_MS),
  };
}
