/*
 * Ties the payment screens' names to their parameters and components. `PayRoutes` says what each
 * name accepts, is merged into the app's `Routes`, and types the table that leads from each name
 * to its component. A new screen therefore needs an entry in both.
 */
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { OpenSaasPage } from './channels/OpenSaasPage';
import { PayManagePage } from './hub/PayManagePage';
import { RefundPage } from './refund/RefundPage';
import { QYManage } from './signPages/QYManage';
import {
  HuaitingManage,
  LhManage,
  PayManageSignDTPage,
  PayManageSignPage,
  PayManageSignXWPage,
  YanwuManage,
  YuaoManage,
  type BusSignParams,
  type MetroSignParams,
  type SignParams,
} from './signPages/agreementPages';
import { RechargePage } from './topUp/RechargePage';
import { WalletOldPage } from './wallet/WalletOldPage';

/**
 * `undefined` alone means that a screen takes no parameters. The sign pages' types admit
 * `undefined` too, so those pages must cope with none.
 */
export interface PayRoutes {
  RechargePage: undefined;
  WalletOld: undefined;
  RefundPage: undefined;
  PayManagePage: undefined;
  OpenSaasPage: undefined;
  PayManageSignPage: BusSignParams;
  PayManageSignDTPage: MetroSignParams;
  PayManageSignXWPage: SignParams;
  QYManage: SignParams;
  LhManage: SignParams;
  HuaitingManage: SignParams;
  YuaoManage: SignParams;
  YanwuManage: SignParams;
}

/**
 * Merges at the level of types only: nothing is registered here at run time.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends PayRoutes {}
}

/**
 * Each component stands behind an arrow function, so it is looked up when that function is called
 * and not while the table is being built.
 */
export const payRoutes: RouteTable<PayRoutes> = {
  RechargePage: screen(() => RechargePage),
  WalletOld: screen(() => WalletOldPage),
  RefundPage: screen(() => RefundPage),
  PayManagePage: screen(() => PayManagePage),
  OpenSaasPage: screen(() => OpenSaasPage),
  PayManageSignPage: screen(() => PayManageSignPage),
  PayManageSignDTPage: screen(() => PayManageSignDTPage),
  PayManageSignXWPage: screen(() => PayManageSignXWPage),
  QYManage: screen(() => QYManage),
  LhManage: screen(() => LhManage),
  HuaitingManage: screen(() => HuaitingManage),
  YuaoManage: screen(() => YuaoManage),
  YanwuManage: screen(() => YanwuManage),
};
