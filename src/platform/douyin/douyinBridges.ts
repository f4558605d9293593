import type { DouyinAvailability, DouyinPayOrder, DouyinResult, DouyinSdk } from './DouyinSdk';

/** The Android module. */
export type DyPayMoudle = DouyinSdk;

/** The iOS module. Its results are bare codes. */
export interface DypayManager {
  checkdouyin(answer: (availability?: DouyinAvailability) => void): void;
  onPay(order: DouyinPayOrder, answer: (code: unknown) => void): void;
  payLater(request: unknown, answer: (code: unknown) => void): void;
}

export const douyinAndroid = (sdk: DyPayMoudle): DouyinSdk => ({
  isDypayAppUsable: (answer) => sdk.isDypayAppUsable(answer),
  pay: (order, answer) => sdk.pay(order, answer),
  payLater: (request, answer) => sdk.payLater(request, answer),
});

const wrapped = (answer: (result: DouyinResult) => void) => (resultCode: unknown) =>
  answer({ result: JSON.stringify({ resultCode }) });

/** Gives the module's answers in the form that the Android module has. */
export const douyinIos = (sdk: DypayManager): DouyinSdk => ({
  isDypayAppUsable: (answer) => sdk.checkdouyin(answer),
  pay: (order, answer) => sdk.onPay(order, wrapped(answer)),
  payLater: (request, answer) => sdk.payLater(request, wrapped(answer)),
});
