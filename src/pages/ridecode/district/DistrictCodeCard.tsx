/*
 * Draws the district's ride code, or a text with a button for the step that is still to be taken.
 * districtSteps decides on the step and supplies sign and refresh; this component turns the step
 * into text, action and code.
 */
import { useEffect } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { DISTRICT_COLOUR } from '@/codes/cities';
import { useCode } from '@/codes/useCode';
import { blockScreenshots } from '@/codes/whileShown';
import { OS } from '@/platform/os';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';

import { CardActions, refreshAction, ridesAction } from '../shared/CardActions';
import { CodeCard } from '../shared/CodeCard';
import { CodeSquare, type SquareAction } from '../shared/CodeSquare';
import { LineBox } from '../shared/LineBox';
import { PayBar } from '../shared/PayBar';
import { alipay } from '../shared/payWays';

import { districtSteps, nothingYet, type DistrictView } from './districtSteps';

const openRides = () => routerHelper.navigate({ name: 'RideRecordPage', params: { isXw: true } });

/** The SDK gives a text to encode, on iPhones a ready picture. */
const codeOf = (qrInfo?: string) =>
  OS === 'ios' ? { png: qrInfo } : { text: qrInfo || undefined };

/** The ride code of the district's buses, or the next step on the way to it. */
export function DistrictCodeCard() {
  const district = useCode(
    (screen, draw) => districtSteps(XiwanBusHandle, screen, draw),
    nothingYet,
  );
  // Handed over as the effect itself, so it runs on mount and whatever it returns serves as the
  // cleanup.
  useEffect(blockScreenshots, []);

  // The text of code is seen only while qrInfo is missing, as it is right after the signing.
  const steps: Record<DistrictView['step'], { text: string; action?: SquareAction }> = {
    waiting: { text: '正在获取二维码' },
    unsigned: { text: '设置支付宝免密支付', action: { label: '签约', onPress: district.sign } },
    unpaid: { text: '您有未支付的订单', action: { label: '前往支付', onPress: openRides } },
    code: { text: '正在获取二维码' },
  };
  const { text, action } = steps[district.step];
  // A change to 'unsigned' or 'unpaid' does not clear qrInfo, so the step has to be checked here,
  // or an old code could stay on the square.
  const code = district.step === 'code' ? codeOf(district.qrInfo) : {};
  return (
    <>
      <CodeCard logo={imgs.ridecode.xw_logo}>
        <CodeSquare {...code} empty={text} action={action} />
        <LineBox colour={DISTRICT_COLOUR} />
        <CardActions actions={[refreshAction(district.refresh), ridesAction(openRides)]} />
      </CodeCard>
      {district.step !== 'unsigned' && <PayBar way={alipay} />}
    </>
  );
}
