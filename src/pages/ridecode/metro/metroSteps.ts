import { answerOf } from '@/api/answers';
import { pushAppSubwayUserForXiwan } from '@/api/cardRelays';
import { sameCode } from '@/api/numeric';
import { eventBus } from '@/app/eventBus';
import { codeFeed } from '@/codes/codeFeed';
import { toastUtil } from '@/components/overlay/toast';
import {
  isMetroUnpaid,
  SUCCESS,
  type MetroAnswer,
  type MetroChannel,
  type MetroSdk,
  type MetroTrip,
} from '@/platform/metro/MetroSdk';
import { sdkAnswer } from '@/platform/sdkAnswer';
import { Latest } from '@/utils/latest';

import { reportVisit } from '../shared/reportVisit';

/** How far the rider has come on the way to a code. */
export type MetroStep =
  'unknown' | 'closed' | 'unsigned' | 'notDefault' | 'unpaid' | 'failed' | 'code';

export interface MetroView {
  step: MetroStep;
  /** The code as a picture in base64. */
  png?: string;
}

export const nothingYet: MetroView = { step: 'unknown' };

/** Of the metro's pay channels the app deals with this one alone. */
const ALIPAY = '支付宝';

/** A rider with a debt gets no code, so it lies among the latest trips. */
const LATEST = 10;

class UnpaidTrip extends Error {}

/**
 * Leads the rider to a metro code. The SDK tells most of its failures itself and does not answer
 * then: the rider stays on the step and can try again.
 */
export function metroSteps(sdk: MetroSdk, draw: (change: Partial<MetroView>) => void) {
  const visit = new Latest();
  const goTo = (step: MetroStep) => draw({ step });

  /** The SDK may answer when the rider has long left. */
  const whileOpen =
    <Answer>(next: (answer: Answer) => void) =>
    (answer: Answer) => {
      if (visit.isOpen()) next(answer);
    };

  async function hasDebt(): Promise<boolean> {
    const trips = await sdkAnswer<MetroAnswer<MetroTrip[]>>((...ends) =>
      sdk.getTripRecordList(1, LATEST, ...ends),
    );
    return !!trips?.data?.some(isMetroUnpaid);
  }

  /** The SDK does not say why it gives no code: only the trips tell a debt from a missing network. */
  async function load(): Promise<string[]> {
    const { code, data } = await new Promise<MetroAnswer<string>>(sdk.getQrCode);
    if (code === SUCCESS) return data ? [data] : [];
    throw visit.isOpen() && (await hasDebt()) ? new UnpaidTrip() : new Error(code);
  }

  const codes = codeFeed<string>({
    load,
    show: (png) => draw({ step: 'code', png }),
    loaded: ([png]) => png && reportVisit(),
    failed: (failure) => goTo(failure instanceof UnpaidTrip ? 'unpaid' : 'failed'),
  });

  const findChannels = (next: (channels: MetroChannel[]) => void) =>
    sdk.getAllPayChannelList(whileOpen(({ data = [] }) => next(data)));

  /** Shows a code where Alipay may pay; else it is for `onUnsigned` to go on. */
  function checkAlipay(onUnsigned: (alipay: MetroChannel) => void): void {
    findChannels((channels) => {
      const alipay = channels.find(({ payWayName }) => payWayName === ALIPAY);
      if (!alipay) return toastUtil.message('请联系管理员');
      if (sameCode(alipay.signState, 0)) return onUnsigned(alipay);
      goTo('code');
      codes.load();
    });
  }

  function makeDefault(): void {
    findChannels(([first]) => {
      if (!first?.pwId) return;
      const end = whileOpen(({ code }: MetroAnswer) =>
        code === SUCCESS ? codes.load() : goTo('notDefault'),
      );
      sdk.setDefaultPayChannel(first.pwId, end);
    });
  }

  function signAlipay({ payWay }: MetroChannel): void {
    const end = whileOpen(({ code }: MetroAnswer) => {
      if (code !== SUCCESS) return goTo('unsigned');
      eventBus.emit('updataSign');
      makeDefault();
    });
    sdk.signPayChannel(String(payWay), end);
  }

  function openService(): void {
    const end = whileOpen(({ code }: MetroAnswer) => {
      if (code !== SUCCESS) return;
      toastUtil.success('开通成功');
      goTo('unsigned');
    });
    sdk.openQrCodeBusiness(end);
  }

  function begin(): void {
    sdk.queryQrCodeStatus(
      whileOpen(({ IsOpened }) =>
        IsOpened ? checkAlipay(() => goTo('unsigned')) : goTo('closed'),
      ),
    );
  }

  function open(): void {
    begin();
    void answerOf(pushAppSubwayUserForXiwan());
  }

  function close(): void {
    visit.close();
    codes.close();
  }

  return {
    open,
    close,
    begin,
    openService,
    sign: () => checkAlipay(signAlipay),
    makeDefault,
    refresh: codes.load,
  };
}
