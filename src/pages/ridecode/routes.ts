/*
 * Names the screens of the ride codes, the parameters they take and the components that draw them.
 * `RidecodeRoutes` serves twice: it is merged into the app's `Routes`, and it types the table
 * below, so both work from the same names. A new screen therefore needs an entry in the interface
 * and one in the table.
 */
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { RideCodePage } from './hub/RideCodePage';
import type { RideCodeParams } from './hub/useVisit';
import {
  HuaitingCodePage,
  LanheCodePage,
  QYCodePage,
  YanwuCodePage,
  YuaoCodePage,
} from './partners/partnerPages';
import { DriverCodePage } from './staff/driver/DriverCodePage';
import { SafetyOfficerCodePage2 } from './staff/officer/SafetyOfficerCodePage2';
import { SafetyOfficerQRCodePage } from './staff/officer/SafetyOfficerQRCodePage';
import { DriverCodeRecordPage } from './staff/records/DriverCodeRecordPage';
import {
  SafetyOfficerCodeRecordPage,
  type OfficerParams,
} from './staff/records/SafetyOfficerCodeRecordPage';
import { SafetyOfficerCodePage } from './staff/route/SafetyOfficerCodePage';

export interface RidecodeRoutes {
  /**
   * The parameters may be left out here, unlike those of the two officer screens below, which must
   * be given.
   */
  RideCodePage: RideCodeParams | undefined;
  QYCodePage: undefined;
  LanheCodePage: undefined;
  HuaitingCodePage: undefined;
  YuaoCodePage: undefined;
  YanwuCodePage: undefined;
  SafetyOfficerCodePage: undefined;
  SafetyOfficerCodePage2: undefined;
  SafetyOfficerCodeRecordPage: OfficerParams;
  SafetyOfficerQRCodePage: OfficerParams;
  DriverCodePage: undefined;
  DriverCodeRecordPage: undefined;
}

declare module '@/app/navigation/routeTable' {
  // Declaration merging adds these names to the existing `Routes`. The body is empty because all
  // members come from `extends`.
  interface Routes extends RidecodeRoutes {}
}

/**
 * Each component is wrapped in a function, so its import is read when that function runs and not
 * when the argument is built.
 */
export const ridecodeRoutes: RouteTable<RidecodeRoutes> = {
  RideCodePage: screen(() => RideCodePage, { toEdge: true }),
  QYCodePage: screen(() => QYCodePage, { toEdge: true }),
  LanheCodePage: screen(() => LanheCodePage, { toEdge: true }),
  HuaitingCodePage: screen(() => HuaitingCodePage, { toEdge: true }),
  YuaoCodePage: screen(() => YuaoCodePage, { toEdge: true }),
  YanwuCodePage: screen(() => YanwuCodePage, { toEdge: true }),
  SafetyOfficerCodePage: screen(() => SafetyOfficerCodePage),
  SafetyOfficerCodePage2: screen(() => SafetyOfficerCodePage2),
  SafetyOfficerCodeRecordPage: screen(() => SafetyOfficerCodeRecordPage),
  SafetyOfficerQRCodePage: screen(() => SafetyOfficerQRCodePage),
  DriverCodePage: screen(() => DriverCodePage, { toEdge: true }),
  DriverCodeRecordPage: screen(() => DriverCodeRecordPage),
};
