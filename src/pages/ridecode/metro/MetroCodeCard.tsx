/*
 * Shows the metro code or the step that the rider must take before it. `metroSteps` talks to the
 * SDK and draws its progress into the view; this card turns the current step into a text and,
 * where the rider can act, a button that calls back into the same steps.
 */
import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { useCode } from '@/codes/useCode';
import { toastUtil } from '@/components/overlay/toast';
import { CGDTHelper } from '@/platform/CGDTHelper';

import { CardActions, refreshAction, ridesAction } from '../shared/CardActions';
import { CodeCard } from '../shared/CodeCard';
import { CodeSquare, type SquareAction } from '../shared/CodeSquare';
import { PayBar } from '../shared/PayBar';
import { alipay } from '../shared/payWays';

import { metroSteps, nothingYet, type MetroStep } from './metroSteps';

const openRides = () => routerHelper.navigate({ name: 'RideRecordPage', params: { isDT: true } });

/** The code that opens the metro's gates, or the next step on the way to it. */
export function MetroCodeCard() {
  const metro = useCode((_, draw) => metroSteps(CGDTHelper, draw), nothingYet);
  // Success starts the checks from the beginning, so the card moves to whichever step is now due.
  useEvent('onResultDTcard', ({ code }) =>
    code === '9000' ? metro.begin() : toastUtil.message('您暂时无法乘坐地铁'),
  );

  // The record type demands an entry for each step, so a new `MetroStep` does not compile until it
  // has a text here.
  const steps: Record<MetroStep, { text: string; action?: SquareAction }> = {
    unknown: { text: '' },
    closed: {
      text: '是否开通虚拟地铁卡',
      action: { label: '确认开通', onPress: metro.openService },
    },
    unsigned: { text: '设置支付宝免密支付', action: { label: '签约', onPress: metro.sign } },
    notDefault: {
      text: '设置支付宝为默认支付方式',
      action: { label: '设置', onPress: metro.makeDefault },
    },
    unpaid: { text: '您有未支付的订单', action: { label: '前往支付', onPress: openRides } },
    failed: { text: '获取二维码失败' },
    code: { text: '正在获取二维码' },
  };
  const { text, action } = steps[metro.step];
  // A change of step does not touch `png`, so an earlier picture may still be in the view. It is
  // handed on only at the step 'code'; until one arrives the square shows the text.
  const hasCode = metro.step === 'code';
  // Refreshing loads a code directly and skips the checks on service and signing, so it is offered
  // only at the steps that come once those checks have passed.
  const canRefresh = hasCode || metro.step === 'failed' || metro.step === 'unpaid';
  const rides = ridesAction(openRides);
  return (
    <>
      <CodeCard title="澈港地铁">
        <CodeSquare png={hasCode ? metro.png : undefined} empty={text} action={action} />
        <CardActions actions={canRefresh ? [refreshAction(metro.refresh), rides] : [rides]} />
      </CodeCard>
      <PayBar way={alipay} />
    </>
  );
}
