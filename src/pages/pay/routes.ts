import { notBuilt, type RouteTable } from '@/app/navigation/routeTable';

export interface PayRoutes {
  RechargePage: undefined;
  PayManagePage: undefined;
  PayManageSignPage: undefined;
  OpenSaasPage: undefined;
  RefundPage: undefined;
  PayManageSignDTPage: undefined;
  PayManageSignXWPage: undefined;
  QYManage: undefined;
  LhManage: undefined;
  HuaitingManage: undefined;
  YuaoManage: undefined;
  YanwuManage: undefined;
  WalletOld: undefined;
}

declare module '@/app/navigation/routeTable' {
  interface Routes extends PayRoutes {}
}

export const payRoutes: RouteTable<PayRoutes> = {
  RechargePage: notBuilt,
  PayManagePage: notBuilt,
  PayManageSignPage: notBuilt,
  OpenSaasPage: notBuilt,
  RefundPage: notBuilt,
  PayManageSignDTPage: notBuilt,
  PayManageSignXWPage: notBuilt,
  QYManage: notBuilt,
  LhManage: notBuilt,
  HuaitingManage: notBuilt,
  YuaoManage: notBuilt,
  YanwuManage: notBuilt,
  WalletOld: notBuilt,
};
