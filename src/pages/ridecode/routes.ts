import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface RidecodeRoutes {
  RideCodePage: undefined;
  QYCodePage: undefined;
  LanheCodePage: undefined;
  HuaitingCodePage: undefined;
  YuaoCodePage: undefined;
  YanwuCodePage: undefined;
  SafetyOfficerCodePage: undefined;
  SafetyOfficerCodePage2: undefined;
  SafetyOfficerCodeRecordPage: undefined;
  SafetyOfficerQRCodePage: undefined;
  DriverCodePage: undefined;
  DriverCodeRecordPage: undefined;
}

export const ridecodeRoutes: RouteTable<RidecodeRoutes> = {
  RideCodePage: notBuilt,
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
