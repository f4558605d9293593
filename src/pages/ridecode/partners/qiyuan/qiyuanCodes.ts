import { store } from '@/app/store';
import type { CodeScreen } from '@/codes/CodeScreen';
import { mayBePaid, dueBooked } from '@/codes/fares';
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

const DEDUCTING = '补扣中。。。';

async function deduct(): Promise<void> {
  await payQiyuanFare();
  await pause(DEDUCTION_MS);
}

/** The codes of 岐原: a new one whenever the rider asks for it. */
export function qiyuanCodes(screen: CodeScreen, draw: DrawCode): PartnerCodes {
  const codes = partnerFeed({ load, failed: explain }, screen, draw);
  let hasSigned = false;

  function explain(failure: unknown): void {
    if (failure instanceof UnpaidRide) void tellDebt(failure);
    else if (screen.isInFront()) tellFailure(failure);
  }

  /** A fare that was deducted a moment ago, here or in the records, may be booked late: asks later. */
  async function isBooking({ askedAt }: UnpaidRide): Promise<boolean> {
    if (!(await mayBePaid(QIYUAN_DEBT, askedAt))) return false;
    const booked = pause((await dueBooked(QIYUAN_DEBT)) - Date.now());
    await screen.withProgress(DEDUCTING, booked);
    codes.refresh();
    return true;
  }

  async function tellDebt(ride: UnpaidRide): Promise<void> {
    if (await isBooking(ride)) return;
    const onPress = () => pay(ride);
    screen.hinder(unpaidRide({ action: '支付', onPress, accent: colors.primary }));
  }

  async function pay(ride: UnpaidRide): Promise<void> {
    // The dialog may have been open for long.
    if (await isBooking(ride)) return;
    await screen.withProgress(DEDUCTING, deduct());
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

  return { open: () => void open(), close: codes.close, refresh: codes.refresh, comeBack };
}
