/*
 * Declares the screens of the cards area twice over: `CardsRoutes` gives the parameters that each
 * takes, and `cardsRoutes` ties each name to its page. The module declaration merges the first
 * into the app's own `Routes`, so these names are known to the navigation types outside this area
 * too. A new screen needs an entry in both, under the same name. The ride pages refer back to
 * `CardsRoutes` by `import type`, which is erased, so that adds no import cycle at run time.
 */
import type { FamilyCard } from '@/api/familyCard';
import type { Numeric } from '@/api/numeric';
import type { RideRecord } from '@/api/rideRecords';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { NursingCardClockPage } from './clock/NursingCardClockPage';
import type { Applicant, FaceFiles } from './elderly/Applicant';
import { ElderlyCardPage } from './elderly/capture/ElderlyCardPage';
import { HowRecordPage } from './elderly/capture/HowRecordPage';
import { ElderlyCardDetailPage } from './elderly/card/ElderlyCardDetailPage';
import { ElderlyCardHistoryPage } from './elderly/card/ElderlyCardHistoryPage';
import { ElderlyCardNumPage } from './elderly/card/ElderlyCardNumPage';
import { ElderlyCardConfirmPage } from './elderly/consent/ElderlyCardConfirmPage';
import { ElderlyProtocolPage } from './elderly/consent/ElderlyProtocolPage';
import { ElderlyCardInfoPage } from './elderly/upload/ElderlyCardInfoPage';
import { NursingGuidePage } from './family/guide/NursingGuidePage';
import { NursingCardDetailPage } from './family/home/NursingCardDetailPage';
import { NursingModePage } from './family/home/NursingModePage';
import { NursingCardSourcePage } from './family/link/NursingCardSourcePage';
import { NursingRechargePage } from './family/NursingRechargePage';
import { NursingRideDetailPage } from './family/rides/NursingRideDetailPage';
import { NursingRideRecordPage } from './family/rides/NursingRideRecordPage';
import { AddFamilyMemberPage } from './members/AddFamilyMemberPage';
import { MyFamilyPage } from './members/MyFamilyPage';
import { MyQrCodePage } from './members/MyQrCodePage';

/**
 * A plain `undefined` means that a screen takes no parameters. A union with `undefined` means that
 * it may be opened with or without them, so its page has to cope with both.
 */
export interface CardsRoutes {
  /** The steps of an application, each of which replaces the one before. */
  ElderlyProtocolPage: undefined;
  /** The yearly inspection begins here. */
  ElderlyCardConfirmPage: Partial<Pick<Applicant, 'type'>> | undefined;
  /**
   * Partial, because the applicant is still being gathered as the steps go on; a page cannot count
   * on any one field.
   */
  ElderlyCardPage: Partial<Applicant> | undefined;
  /**
   * Takes the face files on top of the applicant, which the step above does not.
   */
  ElderlyCardInfoPage: Partial<Applicant & FaceFiles> | undefined;
  HowRecordPage: undefined;

  ElderlyCardDetailPage: undefined;
  ElderlyCardHistoryPage: undefined;
  /**
   * The number may be missing, undefined or null, and the page has to treat these alike or tell
   * them apart itself.
   */
  ElderlyCardNumPage: { oldManYktNo?: string | null } | undefined;

  /**
   * `CardLinking` returns here by this name after a card is linked, and looks for it in the stack
   * as a plain string.
   */
  NursingModePage: undefined;
  NursingCardDetailPage: { item?: FamilyCard } | undefined;
  /**
   * Without `item` the page lists no rides and sends no request.
   */
  NursingRideRecordPage: { item?: FamilyCard } | undefined;
  /**
   * Carries the whole record, not an id, since the detail is worked out from it alone.
   */
  NursingRideDetailPage: { orderData?: RideRecord } | undefined;
  NursingRechargePage: undefined;
  NursingGuidePage: undefined;
  /**
   * Leads to NursingModePage once a card is linked.
   */
  NursingCardSourcePage: undefined;
  /** `selTeb`: the tab shown first, 1 stations or 2 trips. */
  NursingCardClockPage: { item?: FamilyCard; selTeb?: Numeric } | undefined;

  MyFamilyPage: undefined;
  /**
   * Opened from `MyFamilyPage`, and leads on to `MyQrCodePage`.
   */
  AddFamilyMemberPage: undefined;
  MyQrCodePage: undefined;
}

/**
 * The import of `screen` and `RouteTable` above makes this file a module, so the block adds to the
 * existing declaration and does not replace it.
 */
declare module '@/app/navigation/routeTable' {
  // Empty on purpose: an interface can merge with one of the same name and take over all members
  // of `CardsRoutes`, which a type alias could not do.
  interface Routes extends CardsRoutes {}
}

/**
 * Each page is wrapped in a function, so its import is read only when that function is called and
 * not while this table is being built.
 */
export const cardsRoutes: RouteTable<CardsRoutes> = {
  ElderlyProtocolPage: screen(() => ElderlyProtocolPage),
  ElderlyCardConfirmPage: screen(() => ElderlyCardConfirmPage),
  ElderlyCardPage: screen(() => ElderlyCardPage),
  ElderlyCardInfoPage: screen(() => ElderlyCardInfoPage),
  HowRecordPage: screen(() => HowRecordPage),
  ElderlyCardDetailPage: screen(() => ElderlyCardDetailPage),
  ElderlyCardHistoryPage: screen(() => ElderlyCardHistoryPage),
  ElderlyCardNumPage: screen(() => ElderlyCardNumPage),
  NursingModePage: screen(() => NursingModePage),
  NursingCardDetailPage: screen(() => NursingCardDetailPage),
  NursingRideRecordPage: screen(() => NursingRideRecordPage),
  NursingRideDetailPage: screen(() => NursingRideDetailPage),
  NursingRechargePage: screen(() => NursingRechargePage),
  NursingGuidePage: screen(() => NursingGuidePage),
  NursingCardSourcePage: screen(() => NursingCardSourcePage),
  NursingCardClockPage: screen(() => NursingCardClockPage),
  MyFamilyPage: screen(() => MyFamilyPage),
  AddFamilyMemberPage: screen(() => AddFamilyMemberPage),
  MyQrCodePage: screen(() => MyQrCodePage),
};
