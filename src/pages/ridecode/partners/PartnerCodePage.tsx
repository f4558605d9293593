/*
 * Decides what stands on a partner city's page: the waiting, a failure with a retry, the step to
 * signing, or the codes. The state comes from `partnerGate` by way of `useCode`. `PartnerCodeCard`
 * is mounted only while the state is 'open', so no code is asked for before a check has allowed
 * it.
 */
import { useEffect } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { imgs } from '@/assets/imgs';
import { useCode } from '@/codes/useCode';
import { brighten } from '@/codes/whileShown';

import { CodePage } from '../shared/CodePage';
import { FirstStep } from '../shared/FirstStep';
import { Waiting } from '../shared/Waiting';

import type { Partner } from './Partner';
import { PartnerCard } from './PartnerCard';
import { PartnerCodeCard } from './PartnerCodeCard';
import { partnerGate, type GateState } from './partnerGate';
import { PartnerSquare } from './PartnerSquare';

const tabs = [{ name: 'bus', label: '公交', icon: imgs.ridecode.gongjiao }];

const nothingYet: { state: GateState } = { state: 'loading' };

/** The ride codes of a partner city, once the rider has signed for what they cost. */
export function PartnerCodePage({ partner }: { partner: Partner }) {
  const { city } = partner;
  // The gate draws nothing but `{ state }` and needs no screen, hence the unused first argument.
  const { state, retry, comeBack } = useCode(
    (_, draw) => partnerGate(partner.gate(), draw),
    nothingYet,
  );
  // Lets the gate check again, so that a rider who signed on 'PayManagePage' gets from 'unsigned'
  // to 'open' without pressing anything here.
  useReload(comeBack, { needsLogin: true });
  useEffect(brighten, []);
  return (
    <CodePage city={city} tabs={tabs} selected="bus">
      {state === 'open' ? (
        <PartnerCodeCard partner={partner} />
      ) : (
        <PartnerCard city={city}>
          {state === 'loading' && <Waiting />}
          {state === 'failed' && (
            <PartnerSquare partner={partner} empty="获取二维码失败" onRefresh={retry} />
          )}
          {state === 'unsigned' && (
            <FirstStep
              title="授权签约后刷乘车码"
              text={city.promotion}
              action="去授权签约"
              colour={city.colour}
              onPress={() => routerHelper.navigate('PayManagePage')}
            />
          )}
        </PartnerCard>
      )}
    </CodePage>
  );
}
