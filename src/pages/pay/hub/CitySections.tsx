/*
 * Picks the sections of payment channels for one city: a single row for 岐原 or for a city with an
 * Alipay entry, three sections for the home city, and nothing for the rest. Each section gets one
 * function that asks for its data and one that turns an answer into a row, while ChannelSection
 * does the loading. The calls come from the parent, so they outlast a change of city.
 */
import { useCallback } from 'react';

import { homeCity, qiyuan, type City } from '@/codes/cities';

import { alipayCityOf } from '../channels/alipayCities';
import { askChannelKinds } from '../channels/busChannels';
import type { Channel } from '../channels/ChannelRow';

import { alipayCityRow, busRow, districtRow, metroRow, noMetro, qiyuanRow } from './channelRows';
import { ChannelSection } from './ChannelSection';
import { askMetro, type HubCalls } from './hubCalls';

interface Props {
  city: City;
  calls: HubCalls;
  /** Not for a city that gives way to the rider's own on the next return. */
  reloads: boolean;
}

/** How rides are paid in one city. */
export function CitySections({ city, calls, reloads }: Props) {
  const { askDistrict, signDistrict, askQiyuan } = calls;
  if (city === qiyuan)
    return (
      <PartnerSection
        title="岐原公交乘车码"
        isSigned={askQiyuan}
        rowOf={qiyuanRow}
        reloads={reloads}
      />
    );
  const partner = alipayCityOf(city);
  if (partner)
    return (
      <PartnerSection
        title={city.codeName}
        isSigned={partner.isSigned}
        rowOf={(isSigned) => alipayCityRow(partner, isSigned)}
        reloads={reloads}
      />
    );
  if (city !== homeCity) return null;
  return (
    <>
      <ChannelSection
        title="澈港公交乘车码"
        ask={askChannelKinds}
        rowOf={(kind) => busRow(kind, calls)}
        reloads={reloads}
      />
      <ChannelSection
        title="澈港地铁乘车码"
        ask={askMetro}
        rowOf={metroRow}
        none={noMetro}
        reloads={reloads}
      />
      <ChannelSection
        title="澈港汐湾公交乘车码"
        ask={askDistrict}
        rowOf={(channel, reload) => districtRow(channel, () => signDistrict(reload))}
        reloads={reloads}
      />
    </>
  );
}

interface PartnerProps {
  title: string;
  isSigned: () => Promise<boolean>;
  rowOf: (isSigned: boolean) => Channel;
  reloads: boolean;
}

/** A partner city has one channel. */
function PartnerSection({ isSigned, ...section }: PartnerProps) {
  // ChannelSection needs an ask that keeps its identity, so this one changes only with isSigned.
  // The lone boolean is wrapped: true becomes [true] and gives one row.
  const ask = useCallback(async () => [await isSigned()], [isSigned]);
  // The row for false lends its icon, label and press; ChannelSection replaces its word while the
  // state is unknown.
  return <ChannelSection {...section} ask={ask} unread={section.rowOf(false)} />;
}
