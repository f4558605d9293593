/*
 * Declares the account screens twice over: as types, saying which parameters each route takes, and
 * as a table, saying which component each one shows. The types are merged into the app's `Routes`,
 * so that navigation elsewhere can be checked against them. A new screen therefore needs its
 * import, a line in the interface and a line in the table, all under one name.
 */
import type { AppleLogin } from '@/api/account';
import type { Skin } from '@/api/skin';
import { screen, type RouteTable } from '@/app/navigation/routeTable';

import { AboutUsPage } from './about/AboutUsPage';
import { AboutUsTwoPage } from './about/AboutUsTwoPage';
import { BusinessLicenseDetailPage } from './about/BusinessLicenseDetailPage';
import { BusinessLicensePage } from './about/BusinessLicensePage';
import { IosLinkPhonePage } from './applelink/IosLinkPhonePage';
import { LoginOutPage } from './cancellation/LoginOutPage';
import { LoginOUtRecord } from './cancellation/LoginOUtRecord';
import { LogoutPage } from './cancellation/LogoutPage';
import { SetFontSizePage } from './fontsize/SetFontSizePage';
import { InvitationCodePage } from './invitation/InvitationCodePage';
import { LoginPage } from './login/LoginPage';
import { ForgetPassPage } from './credentials/ForgetPassPage';
import { ModifyPassPage } from './credentials/ModifyPassPage';
import { ModifyPhonePage } from './credentials/ModifyPhonePage';
import { MyInfoPage } from './profile/MyInfoPage';
import { PermissionManagementPage } from './settings/PermissionManagementPage';
import { PersonalizedSettings } from './settings/PersonalizedSettings';
import { SettingPage } from './settings/SettingPage';
import { PreviewSkinPage } from './skins/PreviewSkinPage';
import { ThemeSkinPage } from './skins/ThemeSkinPage';
import { RealNameAuthenticationPage } from './verification/RealNameAuthenticationPage';
import { RealNameEditPage } from './verification/RealNameEditPage';

/**
 * The key is the route's name and the value its parameters. Plain `undefined` means that there are
 * none, a union with `undefined` that they may be left out, and a bare object type that they must
 * be given.
 */
export interface AccountRoutes {
  LoginPage: undefined;
  ForgetPassPage: undefined;
  ModifyPassPage: undefined;
  ModifyPhonePage: undefined;
  MyInfoPage: undefined;
  SettingPage: undefined;
  PersonalizedSettings: undefined;
  PermissionManagementPage: undefined;
  SetFontSizePage: undefined;
  /**
   * This and the next two differ by little more than spelling and capitals, yet they are separate
   * routes; check the name letter by letter before using one.
   */
  LogoutPage: undefined;
  /** `createTime`: when the rider asked for the account to be cancelled. */
  LoginOutPage: { createTime?: string } | undefined;
  LoginOUtRecord: undefined;
  RealNameAuthenticationPage: undefined;
  /** The Apple login that the gateway wants a phone number for. */
  IosLinkPhonePage: AppleLogin;
  /** `toCode` is nothing to the page. */
  InvitationCodePage: { toCode: true } | undefined;
  AboutUsPage: undefined;
  AboutUsTwoPage: undefined;
  BusinessLicensePage: undefined;
  BusinessLicenseDetailPage: undefined;
  /**
   * The edit button of the real-name card opens this without parameters, so nothing of the shown
   * record is handed over.
   */
  RealNameEditPage: undefined;
  ThemeSkinPage: undefined;
  /**
   * The skin is required, so this page can't be opened by its name alone.
   */
  PreviewSkinPage: { skinItem: Skin };
}

/**
 * Declaration merging: it adds these routes to the interface in `routeTable` and exists for the
 * type checker alone. Without it, these names would be missing from `Routes`, while the table
 * below would still exist at run time.
 */
declare module '@/app/navigation/routeTable' {
  interface Routes extends AccountRoutes {}
}

/**
 * Each page is wrapped in an arrow function, so its import is read when that function is called,
 * not while the table's arguments are put together. This matters where modules import each other
 * in a circle and a page isn't defined yet. Three routes carry options: `vertical` for the login
 * page, `noSwipe` for the font size and `LoginOutPage`.
 */
export const accountRoutes: RouteTable<AccountRoutes> = {
  LoginPage: screen(() => LoginPage, { vertical: true }),
  ForgetPassPage: screen(() => ForgetPassPage),
  ModifyPassPage: screen(() => ModifyPassPage),
  ModifyPhonePage: screen(() => ModifyPhonePage),
  MyInfoPage: screen(() => MyInfoPage),
  SettingPage: screen(() => SettingPage),
  PersonalizedSettings: screen(() => PersonalizedSettings),
  PermissionManagementPage: screen(() => PermissionManagementPage),
  SetFontSizePage: screen(() => SetFontSizePage, { noSwipe: true }),
  LogoutPage: screen(() => LogoutPage),
  LoginOutPage: screen(() => LoginOutPage, { noSwipe: true }),
  LoginOUtRecord: screen(() => LoginOUtRecord),
  RealNameAuthenticationPage: screen(() => RealNameAuthenticationPage),
  IosLinkPhonePage: screen(() => IosLinkPhonePage),
  InvitationCodePage: screen(() => InvitationCodePage),
  AboutUsPage: screen(() => AboutUsPage),
  AboutUsTwoPage: screen(() => AboutUsTwoPage),
  BusinessLicensePage: screen(() => BusinessLicensePage),
  BusinessLicenseDetailPage: screen(() => BusinessLicenseDetailPage),
  RealNameEditPage: screen(() => RealNameEditPage),
  ThemeSkinPage: screen(() => ThemeSkinPage),
  PreviewSkinPage: screen(() => PreviewSkinPage),
};
