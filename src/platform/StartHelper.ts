import { nativeModule } from './nativeModule';
import { OS } from './os';

/** `resultStatus` "9000": paid, or granted. */
export interface AlipayResult {
  resultStatus: string;
  /** After an authorisation: query text with `auth_code`. */
  result?: string;
}

/** The Android module. */
export interface PayNativeMoudle {
  openPay(order: string): Promise<AlipayResult>;
  openAuthScheme(address: string): Promise<{ i: number }>;
  authV2(request: string): Promise<AlipayResult>;
  startNewActivity(first: unknown, second: unknown): void;
  finish(): void;
}

/** `msg` "Success": signed. */
export interface IosAlipaySigning {
  alipay_user_agreement_page_sign_response?: { msg?: string };
}

export interface IosAlipay {
  /** The outcome comes as the module's event `alipayEvent`. */
  alipay(order: string): void;
  doDeduct(address: string, answer: (signing: IosAlipaySigning) => void): void;
  /** Authorises with an empty text. Answers the code, "6001授权失败", or the module's failure. */
  demoAuth(request: '', answer: (code: string | Error) => void): void;
  /** Answers "cancancan" where Alipay is installed. */
  alipayisinstalled(answer: (installed: string) => void): void;
}

/** A failed call carries `resultStatus`, as a refused payment does. */
const failureAnswer = (message: string) =>
  Object.assign(new Error(message), { resultStatus: message });

const android = nativeModule<PayNativeMoudle>('PayNativeMoudle', failureAnswer);

/** The iOS module of the Alipay SDK. */
export const alipayManager = nativeModule<IosAlipay>('alipayManager', failureAnswer);

/** Payments, agreements and authorisations through Alipay. */
export const StartHelper = {
  /** Pays an order text of the gateway's. On iOS the outcome comes as `alipayEvent`. */
  async openPay(order: string): Promise<AlipayResult | undefined> {
    if (OS === 'android') return android.openPay(order);
    alipayManager.alipay(order);
    return undefined;
  },

  /** Signs a password-free agreement. Android answers `i` 9000 when signed; iOS calls `onResult`. */
  async openAuthScheme(
    address: string,
    onResult?: (signing: IosAlipaySigning) => void,
  ): Promise<{ i: number } | undefined> {
    if (OS === 'android') return android.openAuthScheme(address);
    alipayManager.doDeduct(address, (signing) => onResult?.(signing));
    return undefined;
  },

  /** Android only. */
  authV2: (request: string) => android.authV2(request),
  newPage: (first: unknown, second: unknown) => android.startNewActivity(first, second),
  /** Closes the native screen on top. */
  finish: () => android.finish(),
};
