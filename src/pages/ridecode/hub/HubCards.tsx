/*
 * Picks the one card that the ride code page shows under its tabs. The chosen tab decides, but for
 * all tabs except the custom bus the authorisation must be given first; until then a shared card
 * holds a waiting sign or the button that authorises. Cards that use up a wish of the opener
 * report it through `onUsed`, and the page then clears it from the visit.
 */
import { homeCity } from '@/codes/cities';

import { BusCodeCard } from '../bus/BusCodeCard';
import { CustomBusCodeCard } from '../customBus/CustomBusCodeCard';
import { DistrictCodeCard } from '../district/DistrictCodeCard';
import { MetroCodeCard } from '../metro/MetroCodeCard';
import { CodeCard } from '../shared/CodeCard';
import { FirstStep } from '../shared/FirstStep';
import { Waiting } from '../shared/Waiting';
import { TicketCodeCard } from '../tickets/TicketCodeCard';

import type { Authorisation } from './useAuthorisation';
import type { Visit } from './useVisit';

interface Props {
  visit: Visit;
  /** The opener's wish was fulfilled, or the rider wants something else. */
  onUsed: (wish: 'order' | 'cardNo') => void;
  authorisation: Authorisation;
  onAuthorise: () => Promise<void>;
  hasTicketAccount: boolean;
}

/** The code of the chosen tab, or what still stands between the rider and it. */
export function HubCards({ visit, onUsed, authorisation, ...props }: Props) {
  // This comes before the authorisation check, so an order handed over by the opener gets its card
  // even while the authorisation is unknown or missing.
  if (visit.tab === 'customBus') {
    return <CustomBusCodeCard order={visit.order} onOrderUsed={() => onUsed('order')} />;
  }
  if (authorisation !== 'given') {
    return (
      <CodeCard logo={homeCity.logo}>
        {authorisation === 'unknown' && <Waiting />}
        {authorisation === 'missing' && (
          <FirstStep
            title="授权后刷乘车码"
            text={homeCity.promotion}
            action="去授权"
            onPress={props.onAuthorise}
          />
        )}
      </CodeCard>
    );
  }
  // Reached only with the authorisation given. `customBus` has already returned above, so these
  // four cases cover the remaining tab names.
  switch (visit.tab) {
    case 'bus':
      return <BusCodeCard />;
    case 'metro':
      return <MetroCodeCard />;
    case 'tickets':
      return (
        <TicketCodeCard
          cardNo={visit.cardNo}
          isOpen={props.hasTicketAccount}
          onChoose={() => onUsed('cardNo')}
        />
      );
    case 'district':
      return <DistrictCodeCard />;
  }
}
