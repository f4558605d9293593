import type { AppleLogin } from '@/api/account';
import { notBuilt, screen, type RouteTable } from '@/app/navigation/routeTable';

import { LoginPage } from './login/LoginPage';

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
  InvitationCodePage: undefined;
  AboutUsPage: undefined;
  AboutUsTwoPage: undefined;
  BusinessLicensePage: undefined;
  BusinessLicenseDetailPage: undefined;
  RealNameEditPage: undefined;
  ThemeSkinPage: undefined;
  PreviewSkinPage: undefined;
}

export const accountRoutes: RouteTable<AccountRoutes> = {
  LoginPage: screen(() => LoginPage, { vertical: true }),
  ForgetPassPage: notBuilt,
  ModifyPassPage: notBuilt,
  ModifyPhonePage: notBuilt,
  MyInfoPage: notBuilt,
  SettingPage: notBuilt,
  PersonalizedSettings: notBuilt,
  PermissionManagementPage: notBuilt,
  SetFontSizePage: { noSwipe: true },
  LogoutPage: notBuilt,
  LoginOutPage: notBuilt,
  LoginOUtRecord: notBuilt,
  RealNameAuthenticationPage: notBuilt,
  IosLinkPhonePage: notBuilt,
  InvitationCodePage: notBuilt,
  AboutUsPage: notBuilt,
  AboutUsTwoPage: notBuilt,
  BusinessLicensePage: notBuilt,
  BusinessLicenseDetailPage: notBuilt,
  RealNameEditPage: notBuilt,
  ThemeSkinPage: notBuilt,
  PreviewSkinPage: notBuilt,
};
