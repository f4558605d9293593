export interface DouyinPayOrder {
  appid: string;
  partnerid: string;
  prepayid: string;
  package: string;
  noncestr: string;
  timestamp: string;
  sign: string;
}

export interface DouyinAvailability {
  isSupported?: boolean;
}

export interface DouyinResult {
  /** JSON text of a record whose `resultCode` is 0 on success. */
  result?: string;
}

/** The Douyin pay SDK. On iOS a result also comes as `returnDyData`, an event of `DypayManager`. */
export interface DouyinSdk {
  isDypayAppUsable(answer: (availability?: DouyinAvailability) => void): void;
  pay(order: DouyinPayOrder, answer: (result?: DouyinResult) => void): void;
  /** Signs a password-free agreement; `request` comes from the gateway. */
  payLater(request: unknown, answer: (result?: DouyinResult) => void): void;
}
