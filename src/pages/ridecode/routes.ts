import type { SafetyOfficerRecord } from '@/api/userRecord';
import { notBuilt, screen, type RouteTable } from '@/app/navigation/routeTable';

import { RideCodePage } from './hub/RideCodePage';
import type { RideCodeParams } from './hub/visit';

type Officer = { safetyEmployVo?: SafetyOfficerRecord | null };

export interface RidecodeRoutes {
  RideCodePage: RideCodeParams | undefined;
  QYCodePage: undefined;
  LanheCodePage: undefined;
  HuaitingCodePage: undefined;
  YuaoCodePage: undefined;
  YanwuCodePage: undefined;
  SafetyOfficerCodePage: undefined;
  SafetyOfficerCodePage2: undefined;
  SafetyOfficerCodeRecordPage: Officer;
  SafetyOfficerQRCodePage: Officer;
  DriverCodePage: undefined;
  DriverCodeRecordPage: undefined;
}

export const ridecodeRoutes: RouteTable<RidecodeRoutes> = {
  RideCodePage: screen(() => RideCodePage),
  QYCodePage: notBuilt,
  LanheCodePage: notBuilt,
  HuaitingCodePage: notBuilt,
  YuaoCodePage: notBuilt,
  YanwuCodePage: notBuilt,
  SafetyOfficerCodePage: notBuilt,
  SafetyOfficerCodePage2: notBuilt,
  SafetyOfficerCodeRecordPage: notBuilt,
  SafetyOfficerQRCodePage: notBuilt,
  DriverCodePage: notBuilt,
  DriverCodeRecordPage: notBuilt,
};
