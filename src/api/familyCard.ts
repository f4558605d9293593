import type { Numeric } from './numeric';

export interface FamilyCardType {
  homeType: Numeric;
  homeTypeName: string;
  /** 1 elderly card, 2 school card. */
  skipType: Numeric;
  /** How many more the rider may link. */
  bindNum?: Numeric | null;
}

/** Names a card in every call about it. */
export interface FamilyCardKey {
  skipType: Numeric;
  cardNo: string;
}

/** A relative's bus card that the rider has linked. */
export interface FamilyCard {
  cardNo: string;
  /** Name and identity-card number of the holder, enciphered. */
  name: string;
  idCardAll: string;
  homeType: FamilyCardType;
  /** Rides so far. */
  historyTrade?: number | null;
}

export interface FamilyCardDetail {
  /** `status` 1 linked, 2 about to be unlinked. */
  homeCard?: { status: number; studentNo?: string | null } | null;
  loginName?: string | null;
  /** Day of the yearly check. */
  checkDate?: string | null;
  isTakeBus?: boolean | null;
  /** Of a school card: 1 usable, 2 balance too low, else being refunded. */
  status?: number | null;
}

/** Name and identity-card number go enciphered. */
export type FamilyCardLink = {
  homeType: Numeric;
  cardNo: string;
  name: string;
  idCardAll: string;
} & ({ phone: string; code: string } | { studentNo: string });

/** A piece of the guide. */
export interface FamilyCardHint {
  /** 1 text, 2 picture, whose address is the content. */
  type: number;
  name?: string | null;
  content: string;
}
