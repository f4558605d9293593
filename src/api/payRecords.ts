import type { Numeric } from './numeric';

/** One way in which the rider can pay for rides. */
export interface PayChannel {
  /** Sent back as `cardNo`. */
  accountNo: Numeric;
  /** 11 wallet, 12 Alipay, 15 WeChat, 23 Douyin; the second name carries the same code. */
  cardSubType: Numeric;
  cardSbuTypeId?: Numeric | null;
  /** 1 opened, 0 there but not signed yet. */
  aliAuth: number;
  /** 0 for the default channel. */
  sort: Numeric;
  /** 2 when the wallet is short, or when a ride is still unpaid. */
  status?: number | null;
}

/** A kind of channel that the rider has or may open. */
export interface ChannelKind {
  /** 11 wallet, 12 Alipay, 15 WeChat, 23 Douyin. */
  cardSbuTypeId: Numeric;
  cardSbuTypeName?: string | null;
  payTypeName?: string | null;
  cardType?: Numeric | null;
  /** Both 1 once the channel is opened. */
  aliAuth?: number | null;
  isCard?: number | null;
}

/** What the chosen pay app needs to take the money: the fields of the other apps are missing. */
export interface PayOrder {
  /** Alipay's order text. */
  aliPrepayId?: string | null;

  wxAppId?: string | null;
  wxMchId?: Numeric | null;
  wxPrepayId?: string | null;
  wxNonceStr?: string | null;
  wxTimeStamp?: Numeric | null;
  wxSign?: string | null;

  ttAppid?: Numeric | null;
  ttPartnerid?: Numeric | null;
  ttPrepayId?: string | null;
  ttPackage?: string | null;
  ttNonceStr?: string | null;
  ttTimeStamp?: Numeric | null;
  ttSign?: string | null;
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
