/*
 * Shows a partner's code with its refresh button, the way to the ride records and the bar for
 * paying. The partner's `codes` push partial changes through `useCode` into one view that starts
 * as `nothingYet`. While there is no code, `hasAnswer` decides whether the square speaks of
 * waiting or of failure.
 */
import { useEffect } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReturn } from '@/app/useReturn';
import { imgs } from '@/assets/imgs';
import { useCode } from '@/codes/useCode';
import { blockScreenshots } from '@/codes/whileShown';

import { CardActions } from '../shared/CardActions';
import { PayBar } from '../shared/PayBar';

import type { Partner, PartnerCodeView } from './Partner';
import { PartnerCard } from './PartnerCard';
import { PartnerSquare } from './PartnerSquare';

const nothingYet: PartnerCodeView = { hasAnswer: false };

const records = {
  label: '乘车记录',
  icon: imgs.ridecode.chengche_record,
  onPress: () => routerHelper.navigate('RideRecordPage'),
};

/** The code of a partner city, for a rider who may have one. */
export function PartnerCodeCard({ partner }: { partner: Partner }) {
  const { code, hasAnswer, refresh, comeBack } = useCode(partner.codes, nothingYet);
  // Optional, since the codes from `relayedCodes` have no `comeBack`; a return then does nothing
  // here.
  useReturn(() => void comeBack?.());
  useEffect(blockScreenshots, []);
  return (
    <>
      <PartnerCard city={partner.city} stub={<CardActions actions={[records]} />}>
        <PartnerSquare
          partner={partner}
          code={code}
          empty={hasAnswer ? '获取二维码失败' : '正在获取二维码'}
          onRefresh={refresh}
        />
      </PartnerCard>
      <PayBar way={partner.payWay} />
    </>
  );
}
