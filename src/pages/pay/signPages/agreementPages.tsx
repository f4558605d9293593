/*
 * Makes the routed sign pages by pairing `SignPage` with titles, logos and steps. Route parameters
 * choose the bus channel, or metro against bus, while the district and partner city pages have
 * fixed steps. The pages also work when the route brings no parameters.
 */
import type { Numeric } from '@/api/numeric';
import type { ScreenProps } from '@/app/navigation/routeTable';

import { alipayCities, type AlipayCity } from '../channels/alipayCities';
import { alipayChannel, busChannelOf } from '../channels/busChannels';

import { alipayCitySteps } from './alipayCitySteps';
import { busSteps, shortWaits, unknownSteps, usualWaits } from './busSteps';
import { districtSteps } from './districtSteps';
import { metroSteps } from './metroSteps';
import { SignPage } from './SignPage';

type Titled = { title?: string };

/** The partner cities' pages have titles of their own. */
export type SignParams = Titled | undefined;
export type BusSignParams = (Titled & { cardSbuType?: Numeric }) | undefined;
/** Without `isDT` the page is about the bus agreement with Alipay. */
export type MetroSignParams = (Titled & { isDT?: boolean }) | undefined;

export function PayManageSignPage({ route: { params } }: ScreenProps<BusSignParams>) {
  // `||` and not `??`: a missing type, 0 and an empty string all fall back to Alipay's.
  const channel = busChannelOf(params?.cardSbuType || alipayChannel.subType);
  // A type without a channel still gets a page, whose steps tell the rider and ask no server.
  if (!channel)
    return <SignPage title={params?.title ?? ''} type="未知类型" steps={unknownSteps} />;
  // The key makes React mount a fresh page when the channel changes, so one channel's state and
  // steps are not carried over to another.
  return (
    <SignPage
      key={channel.app}
      title={`公交-${channel.name}`}
      logo={channel.logo}
      type={`${channel.name}免密支付`}
      steps={busSteps(channel, usualWaits)}
    />
  );
}

/**
 * The title may come from the route, but the steps depend on `isDT` alone. The bus steps get the
 * short waits here: 3 seconds from a signing to the query, and a progress box that goes as soon as
 * a cancel is answered.
 */
export const PayManageSignDTPage = ({ route: { params } }: ScreenProps<MetroSignParams>) => (
  <SignPage
    key={params?.isDT ? 'metro' : 'bus'}
    title={params?.title || '公交-支付宝'}
    steps={params?.isDT ? metroSteps : busSteps(alipayChannel, shortWaits)}
  />
);

/**
 * The button offers to cancel until a reading says that nothing is signed.
 */
export const PayManageSignXWPage = ({ route: { params } }: ScreenProps<SignParams>) => (
  <SignPage title={params?.title || '汐湾公交-支付宝'} steps={districtSteps} seemsSigned />
);

const CityPage = ({ partner }: { partner: AlipayCity }) => (
  <SignPage title={partner.title} steps={alipayCitySteps(partner)} />
);

export const LhManage = () => <CityPage partner={alipayCities.lanhe} />;
export const HuaitingManage = () => <CityPage partner={alipayCities.huaiting} />;
export const YuaoManage = () => <CityPage partner={alipayCities.yuao} />;
export const YanwuManage = () => <CityPage partner={alipayCities.yanwu} />;
