import { answerOf } from '@/api/answers';
import { rechargeOrder } from '@/api/card';
import { SUCCESS } from '@/api/envelope';
import { eventBus } from '@/app/eventBus';
import { isRefundOpen, topUpBlocked } from '@/app/gates/openRefund';
import { routerHelper } from '@/app/navigation/routerHelper';
import { answerOnReturn } from '@/app/payments/answerOnReturn';
import type { ScreenLife } from '@/app/ScreenLife';
import type { Draw } from '@/app/useScreenLife';
import type { Dialog, DialogHandle } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { payAppOrder, payApps, type PayApp, type PayAppResult } from '@/platform/payApps';

import { TapGuard } from '../shared/TapGuard';

import { payMethods, UNDER_WAY, whyUnpaid } from './payMethods';

export interface TopUpView {
  /** Whole yuan; empty until a preset is chosen. */
  amount: string;
}

/** The dialog in which the rider chooses among the pay apps. */
type MethodDialog = (onChoose: (app: PayApp) => void) => Dialog;

/** From the payment to the money in the wallet. */
const CREDITING_MS = 3000;

const FIXED_FIELDS = { orderType: 1, isRefund: 1, orderSource: 1, tradeType: 1 } as const;

const announce = () => eventBus.emit('addMoney');

/** Whether it says if this very top-up has been paid. */
const isClear = ({ outcome, mayBeEarlier }: PayAppResult) =>
  outcome === 'done' || outcome === 'missing' || (outcome === 'refused' && !mayBeEarlier);

const toWalletTab = () => routerHelper.reset({ name: 'MainTabPage', params: { index: 2 } });

/** From the choice of an amount to the money in the wallet. */
export function topUpSteps(screen: ScreenLife, draw: Draw<TopUpView>, methodDialog: MethodDialog) {
  const taps = new TapGuard();
  let amount = '';
  let methods: DialogHandle | undefined;
  /** From a method's tap until the pay app has the order, or the dialog is closed. */
  let stage: 'idle' | 'checking' | 'ordering' = 'idle';
  let isBlocked = false;

  function block(): void {
    methods?.close();
    if (!isBlocked) screen.ask(topUpBlocked({ text: '返回', onPress: screen.goBack }));
    isBlocked = true;
  }

  async function open(): Promise<void> {
    if (await screen.whileOpen(isRefundOpen())) block();
  }

  function choose(preset: string): void {
    if (stage === 'ordering' || methods?.isOpen()) return;
    amount = preset;
    draw({ amount });
  }

  function confirm(): void {
    if (methods?.isOpen() || !taps.admits()) return;
    stage = 'idle';
    const dialog = screen.ask(methodDialog((app) => void check(app, dialog)));
    methods = dialog;
  }

  /** A query that fails lets the top-up through; closing the dialog meanwhile drops it. */
  async function check(app: PayApp, dialog: DialogHandle): Promise<void> {
    if (stage !== 'idle') return;
    stage = 'checking';
    taps.arm();
    const isRefunding = await screen.whileOpen(isRefundOpen());
    if (!dialog.isOpen()) return;
    if (isRefunding) return block();
    dialog.close();
    stage = 'ordering';
    await taps.during(order(app));
    stage = 'idle';
  }

  /** Ends when the pay app has the order; its result may come much later, or never. */
  async function order(app: PayApp): Promise<void> {
    const body = { ...FIXED_FIELDS, regType: payMethods[app].regType, money: amount };
    const answer = await screen.whileOpen(answerOf(rechargeOrder(body)));
    if (!answer) return;
    const placed = answer.code === SUCCESS ? payAppOrder(app, answer.data) : undefined;
    if (!placed) return app === 'alipay' ? toastUtil.message('获取支付信息失败') : undefined;
    await new Promise<void>((taken) => {
      const paying = payApps.pay(placed, screen.closing, taken);
      void paying.then((result) => end(app, result));
      void tellSilence(paying);
    });
  }

  /** The money may be gone: a rider who reads nothing would pay again. */
  async function tellSilence(paying: Promise<PayAppResult>): Promise<void> {
    if (!(await answerOnReturn(screen, paying))) toastUtil.message(UNDER_WAY);
  }

  async function end(app: PayApp, result: PayAppResult): Promise<void> {
    // The money may have reached the wallet all the same.
    if (!isClear(result)) screen.own(announce);
    const reason = whyUnpaid(app, result);
    if (reason) return toastUtil.message(reason);
    if (result.outcome !== 'done') return;
    await screen.withProgress('充值中', screen.wait(CREDITING_MS));
    announce();
    screen.ask({
      title: '充值成功',
      content: '您是否要继续充值',
      buttons: [
        { text: '返回', onPress: toWalletTab },
        { text: '继续充值', primary: true },
      ],
    });
  }

  return { open: () => void open(), choose, confirm };
}
