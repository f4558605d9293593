/*
 * Builds the lists of entries that the tab shows, each with a title, an icon and an `open` action.
 * The actions are made of nested gates around a navigation: the outermost runs first, and each
 * gets the next step as a callback. The rider's `Mine` decides on the rating badge and on which
 * staff entries exist, so the lists must be built anew when it changes.
 */
import type { ImageSourcePropType } from 'react-native';

import { sameCode } from '@/api/numeric';
import { authorised } from '@/app/gates/authorised';
import { IsOpenIsSaas } from '@/app/gates/IsOpenIsSaas';
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper, type BareName } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';

import type { Mine } from './Mine';

/** One way from the tab into the app, past its gates. */
export interface MineEntry {
  title: string;
  icon: ImageSourcePropType;
  open: () => void | Promise<void>;
  /** Lies on the icon, and says so. */
  badge?: { picture: ImageSourcePropType; text: string };
}

type Action = () => void | Promise<void>;

/** Lets riders with a session through; the others are told to log in. */
async function loggedIn(go: Action): Promise<void> {
  // Returning the action's result lets a caller wait for it, and skips the message and the login
  // page.
  if (await isUserLogin()) return go();
  toastUtil.message('请登录');
  routerHelper.navigate('LoginPage');
}

/**
 * Returns a function, so building a list navigates nowhere.
 */
const to = (route: BareName) => () => routerHelper.navigate(route);
/**
 * The session is looked up at the tap, not when the list is built, so a login in between counts.
 */
const toWhenLoggedIn = (route: BareName) => () => loggedIn(to(route));

/**
 * Three gates in turn: session, real name, then `IsOpenIsSaas`, which receives the navigation as
 * its callback.
 */
const openRideRecords = () =>
  loggedIn(() => RealNameCheck({}, () => IsOpenIsSaas(to('RideRecordPage'))));

/**
 * The user that the real-name check hands over is passed on to `authorised`, so this order can't
 * be turned round.
 */
const openPayManagement = () => RealNameCheck({}, (user) => authorised(user, to('PayManagePage')));

const openAssistant = () => loggedIn(() => RealNameCheck({}, to('FeatureSuggestPage')));

export function accountEntries({ ratingDue }: Mine): MineEntry[] {
  const { mine, lost } = imgs;
  // Undefined unless a rating is due, which leaves the entry without a badge.
  const badge = ratingDue ? { picture: lost.toEvaluate, text: '去评价' } : undefined;
  return [
    { title: '乘车记录', icon: mine.ccjl_icon, open: openRideRecords, badge },
    { title: '支付管理', icon: mine.zfgl_icon, open: openPayManagement },
    { title: '优惠券', icon: mine.coupons, open: toWhenLoggedIn('UserCouponsPage') },
    { title: '电子客票', icon: mine.ticket, open: toWhenLoggedIn('ElectronicTicket') },
  ];
}

/**
 * The first two ask for a session; the other four navigate straight away.
 */
function serviceEntries(): MineEntry[] {
  const { mine } = imgs;
  return [
    { title: '智能助理', icon: mine.kfzx_icon, open: toWhenLoggedIn('CustomerServicePage') },
    { title: '智能助手', icon: mine.gnyj_icon, open: openAssistant },
    { title: '关于我们', icon: mine.gywm_icon, open: to('AboutUsPage') },
    { title: '常见问题', icon: mine.cjwt_icon, open: to('FAQPage') },
    { title: '设置', icon: mine.set_icon, open: to('SettingPage') },
    { title: '数字典藏馆', icon: mine.szdck_icon, open: to('CollectionHallPage') },
  ];
}

/** What only the operator's own people have. */
function staffEntries({ hasStaffCare, hasStaffMall, driver, safetyOfficer }: Mine): MineEntry[] {
  const { mine } = imgs;
  // Each condition stands beside its entry, and the order here is the order on screen. The
  // optional chaining covers riders without a `driver` or `safetyOfficer` record.
  const entries: [isShown: boolean, entry: MineEntry][] = [
    [hasStaffCare, { title: '员工关怀', icon: mine.yggh, open: to('StaffActivie') }],
    [hasStaffMall, { title: '员工商城', icon: mine.ygsc, open: to('PointsMallSA') }],
    [
      sameCode(driver?.ifDriver, 1),
      { title: '司机签到', icon: mine.sjqdm, open: to('DriverCodePage') },
    ],
    [
      sameCode(safetyOfficer?.ifSafety, 1),
      { title: '安全员签到', icon: mine.aqyqd, open: to('SafetyOfficerCodePage2') },
    ],
  ];
  // With `hasStaffMall` as the one true condition, this leaves just 员工商城.
  return entries.filter(([isShown]) => isShown).map(([, entry]) => entry);
}

/**
 * Staff entries come after the service entries, so the latter keep their places whoever is logged
 * in.
 */
export const moreEntries = (mine: Mine): MineEntry[] => [
  ...serviceEntries(),
  ...staffEntries(mine),
];
