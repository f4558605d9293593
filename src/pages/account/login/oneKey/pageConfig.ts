/*
 * Describes how the carrier's login page looks and which agreements it links to. startOneKeyLogin
 * passes this object to setUIConfig just before it opens the page with onePass, so nothing here
 * has an effect on a page that is already open. The object is built once, when the module loads.
 */
import { settings } from '@/app/settings/settings';
import type { OneKeyPageConfig } from '@/platform/oneKeyLogin';
import { scaleSize } from '@/utils/scaleSize';

const SKY = '#8fc6e7';
/**
 * Builds an agreement's address from the configured base: 'getAgreement' becomes that base
 * followed by /universal/richText/v1/getAgreement. The base is read while pageConfig is being
 * built, so settings must be ready by then.
 */
const article = (name: string) => `${settings.agreementPages}/universal/richText/v1/${name}`;

/** The carrier's login page in the app's dress. Its pictures belong to the native project. */
export const pageConfig: OneKeyPageConfig = {
  statusBarColor: SKY,
  statusBarHidden: false,
  lightColor: true,

  navHidden: true,
  navColor: SKY,
  navText: '',
  navTextColor: '#333333',
  navTextSize: 18,
  navReturnImgPath: 'back_icon',
  navReturnHidden: false,
  webNavColor: SKY,
  webNavTextColor: SKY,
  webNavTextSize: 18,

  logoImgPath: 'topheader',
  logoWidth: 395,
  logoHeight: 230,
  logoOffsetX: 0,
  logoOffsetY: 0,

  numberColor: '#333333',
  numberSize: 30,
  numberFieldOffsetY: scaleSize(240),

  logBtnText: '一键登录',
  logBtnTextColor: '#FFFFFF',
  logBtnTextSize: 15,
  logBtnTextBackgroundColor: '#ed6d00',
  logBtnBackgroundPath: 'login_btn_bg',
  setLogBtnBackgroundPath: 'changyongroute_bg',
  logBtnHeight: 58,
  logBtnMarginLeftAndRight: 30,
  logBtnOffsetY: 350,

  switchAccText: '其他登录方式',
  switchAccTextColor: '#666666',
  switchAccTextSize: 15,
  switchOffsetY: 415,

  checkboxHidden: false,
  privacyState: false,
  privacyBefore: '我已阅读并同意',
  privacyEnd: '并授权获取本机号码',
  privacyTextSize: 12,
  appPrivacyBaseColor: '#4F4F4F',
  appPrivacyColor: '#5B6FFF',
  appPrivacyOneName: '《澈港公交隐私协议》',
  appPrivacyOneUrl: article('getAgreement'),
  appPrivacyTwoName: '《澈港公交用户协议》',
  appPrivacyTwoUrl: article('getUserAgreement'),
  appPrivacyThreeName: '《澈港公交未成年隐私协议》',
  appPrivacyThreeUrl: article('getYoungUserAgreement'),
  vendorPrivacyPrefix: '《',
  vendorPrivacySuffix: '》',
};
