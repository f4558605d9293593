import type { Numeric } from './numeric';

/** One way in which the rider can pay for rides. */
export interface PayChannel {
  /** Sent back as `cardNo`. */
  accountNo: Numeric;
  /** 11 wallet, 12 Alipay, 15 WeChat, 23 Douyin; the second name carries the same code. */
  cardSubType: Numeric;
  cardSbuTypeId?: Numeric;
  /** 1 opened, 0 there but not signed yet. */
  aliAuth: number;
  /** 0 for the default channel. */
  sort: Numeric;
  /** 2 when the wallet is short, or when a ride is still unpaid. */
  status?: number;
}

/** A kind of channel that the rider has or may open. */
export interface PayType {
  /** 11 wallet, 12 Alipay, 15 WeChat, 23 Douyin. */
  cardSbuTypeId: Numeric;
  cardSbuTypeName?: string;
  payTypeName?: string;
  cardType?: Numeric;
  /** Both 1 once the channel is opened. */
  aliAuth?: number;
  isCard?: number;
}

/** What the chosen pay app needs to take the money: the fields of the other apps are missing. */
export interface PayOrder {
  /** Alipay's order text. */
  aliPrepayId?: string;

  wxAppId?: string;
  wxMchId?: Numeric;
  wxPrepayId?: string;
  wxNonceStr?: string;
  wxTimeStamp?: Numeric;
  wxSign?: string;

  ttAppid?: Numeric;
  ttPartnerid?: Numeric;
  ttPrepayId?: string;
  ttPackage?: string;
  ttNonceStr?: string;
  ttTimeStamp?: Numeric;
  ttSign?: string;
}

/** One movement of the wallet. */
export interface WalletEntry {
  createTime: string;
  /** 1 topped up in the app, 2 in the mini program. */
  rechargeType: Numeric;
  type: string;
  /** Yuan. */
  money: Numeric;
}
