import { dataOf, wasRefused } from '@/api/answers';
import { askBalance } from '@/api/askBalance';
import type { ResponseEnvelope } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import {
  cancelRefundApply,
  refundApplyInfo,
  submitRefundApply,
  type BalanceRefundApplication,
} from '@/api/universal';
import { eventBus } from '@/app/eventBus';
import { isRefundOpen } from '@/app/gates/openRefund';
import type { ScreenLife } from '@/app/ScreenLife';

import { PAGE_SIZE, walletRows } from '../shared/walletRows';

import { applyDialog, detailDialog } from './refundDialogs';

/** One page of applications. The wallet below hears of it: a top-up may be possible again, or not. */
export function loadApplications(current: number) {
  const answer = refundApplyInfo({ state: -1, current, size: PAGE_SIZE }).then((envelope) => {
    eventBus.emit('canAddMoney');
    return envelope;
  });
  return walletRows(answer, current);
}

/**
 * Applying for a refund of the whole balance, and withdrawing. `onChange` hears whether an application
 * is open now; nothing where no answer came, and only the list can tell.
 */
export function refundSteps(screen: ScreenLife, onChange: (isApplied?: boolean) => void) {
  let balance: Numeric | undefined;
  let remark = '';

  async function readBalance(): Promise<Numeric | undefined> {
    balance = (await screen.whileOpen(askBalance())) ?? balance;
    return balance;
  }

  /** Whether the server has done it. After no answer it may have, too. */
  async function isAccepted(text: string, call: Promise<ResponseEnvelope>): Promise<boolean> {
    try {
      await screen.withProgress(text, dataOf(call));
      return true;
    } catch (failure) {
      if (!wasRefused(failure)) onChange();
      return false;
    }
  }

  function tellNoBalance(): void {
    const tip = screen.ask({
      title: '温馨提示',
      content: '您没有余额可以退了',
      buttons: [{ text: '确定', primary: true }],
      dismissible: true,
      onPressBeside: () => tip.close(),
    });
  }

  /**
   * An earlier application may stand though its answer was lost, and a withdrawn one has given the
   * money back: the server is asked each time.
   */
  async function apply(): Promise<void> {
    const [isApplied, known] = await Promise.all([screen.whileOpen(isRefundOpen()), readBalance()]);
    if (isApplied) return onChange(true);
    if (isApplied === undefined || known === undefined) return;
    if (Number(known) === 0) return tellNoBalance();
    screen.ask(applyDialog({ remark, onRemark: (text) => (remark = text), onSubmit: submit }));
  }

  async function submit(): Promise<void> {
    const body = remark ? { refundReason: remark } : {};
    if (!(await isAccepted('提交中', submitRefundApply(body)))) return;
    remark = '';
    onChange(true);
  }

  async function withdraw({ refundApplyNo }: BalanceRefundApplication): Promise<void> {
    if (await isAccepted('取消中', cancelRefundApply({ refundApplyNo }))) onChange(false);
  }

  function showDetail(application: BalanceRefundApplication): void {
    screen.ask(detailDialog(application, () => withdraw(application)));
  }

  return { open: () => void readBalance(), apply, showDetail };
}
