import type { AppleLogin } from '@/api/account';
import type { Skin } from '@/api/skin';
import { notBuilt, screen, type RouteTable } from '@/app/navigation/routeTable';

import { AboutUsPage } from './about/AboutUsPage';
import { AboutUsTwoPage } from './about/AboutUsTwoPage';
import { BusinessLicenseDetailPage } from './about/BusinessLicenseDetailPage';
import { BusinessLicensePage } from './about/BusinessLicensePage';
import { SetFontSizePage } from './fontsize/SetFontSizePage';
import { InvitationCodePage } from './invitation/InvitationCodePage';
import { LoginPage } from './login/LoginPage';
import { PermissionManagementPage } from './settings/PermissionManagementPage';
import { PersonalizedSettings } from './settings/PersonalizedSettings';
import { SettingPage } from './settings/SettingPage';
import { PreviewSkinPage } from './skins/PreviewSkinPage';
import { ThemeSkinPage } from './skins/ThemeSkinPage';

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
  RealNameEditPage: undefined;
  ThemeSkinPage: undefined;
  PreviewSkinPage: { skinItem: Skin };
}

export const accountRoutes: RouteTable<AccountRoutes> = {
  LoginPage: screen(() => LoginPage, { vertical: true }),
  ForgetPassPage: notBuilt,
  ModifyPassPage: notBuilt,
  ModifyPhonePage: notBuilt,
  MyInfoPage: notBuilt,
  SettingPage: screen(() => SettingPage),
  PersonalizedSettings: screen(() => PersonalizedSettings),
  PermissionManagementPage: screen(() => PermissionManagementPage),
  SetFontSizePage: screen(() => SetFontSizePage, { noSwipe: true }),
  LogoutPage: notBuilt,
  LoginOutPage: notBuilt,
  LoginOUtRecord: notBuilt,
  RealNameAuthenticationPage: notBuilt,
  IosLinkPhonePage: notBuilt,
  InvitationCodePage: screen(() => InvitationCodePage),
  AboutUsPage: screen(() => AboutUsPage),
  AboutUsTwoPage: screen(() => AboutUsTwoPage),
  BusinessLicensePage: screen(() => BusinessLicensePage),
  BusinessLicenseDetailPage: screen(() => BusinessLicenseDetailPage),
  RealNameEditPage: notBuilt,
  ThemeSkinPage: screen(() => ThemeSkinPage),
  PreviewSkinPage: screen(() => PreviewSkinPage),
};
