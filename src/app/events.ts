import type {
  CharterAddress,
  CharterCoupon,
  CharterInvoice,
  CharterPassenger,
  CharterTrip,
} from '@/api/charterRecords';
import type { LineKey, StationInfo } from '@/api/lineRecords';

/** What a rider asks to be told about: a bus so many stops before a station, and before a second. */
export type ReminderRequest = LineKey & {
  upStation: StationInfo;
  upIndex: number | string;
  overStation?: StationInfo | '';
  overIndex?: number | string;
};

/** A line to announce, with the sequence of the rider's station on it. */
export interface BroadcastLine {
  lineUuid: string;
  statSeq: number | string;
  s2eNum: string;
}

/** `searchType`: 0 the start, 1 the end, else the id of a waypoint. */
type ChosenAddress = { searchType: number | string; address: CharterAddress };

/** Every event of the app with its payload. Listeners of most read the store or the server again. */
export interface AppEvents {
  // Session and user record
  userUpdata: void;
  userLogin: void;
  myinfoUpdata: void;
  changeUserData: void;
  setDT: void;
  forBridgeLogin: void;
  isBindCodeListener: void;
  changeMyTab: { index: number };

  // Going back, told before the top screen closes
  gobackMap: void;
  gobackToQRCode: void;
  backAndUpdate: void;
  upDateSigned: void;
  goBackAgree: void;
  goBackAgreeTwo: void;
  /** A screen has opened or closed, by whatever means. */
  stackChanged: void;

  // Main tabs, favourites, messages, settings, foreground
  refreshBusTimerHandle_start: void;
  refreshBusTimerHandle_stop: void;
  keyboardDis: void;
  upJF: void;
  collectionUpdata: void;
  readMsgUpdata: void;
  CHANGE_FONT_SIZE: void;
  refreshAdvert: void;
  upDateTimeOut: void;

  // Wallet, payments and signing
  addMoney: void;
  canAddMoney: void;
  changePayChannel: void;
  updataSign: void;
  onSigned: string;
  onWeiXinPayOver: string;
  customizedBus: string;
  onResultDTcard: { code: '9000' | '9999' };

  // Points and mall
  pointsMallGoBack: void;
  pointGoodsGoBack: void;
  yearEndPointsGoBack: void;
  listRefresh: void;
  useCouponsCard: void;

  // Arrival reminder and voice broadcast
  setWarning: ReminderRequest;
  unWarning: void;
  openVoiceBroadcast: BroadcastLine[];
  closeOldVoiceBroadcas: void;
  closeVoiceBroadcas: void;
  editVoiceBroadcast: void;

  // Charter booking
  dzHome: ChosenAddress;
  dzOrder: ChosenAddress;
  dzPassenger: { passenger: CharterPassenger };
  dzCoupon: { coupon: CharterCoupon };
  dzInvoice: { invoice: CharterInvoice };
  /** The order form's places, days and times, for the car search below it. */
  dzTrip: CharterTrip;
}
