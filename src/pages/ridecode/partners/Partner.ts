import type { ImageSourcePropType } from 'react-native';

import type { City } from '@/codes/cities';
import type { CodeScreen } from '@/codes/CodeScreen';

import type { PayWay } from '../shared/payWays';

import type { GateCalls } from './partnerGate';

/** Bytes as hexadecimal digits, or a ready PNG picture in base64. */
export interface PartnerCode {
  hex?: string;
  png?: string;
}

export interface PartnerCodeView {
  code?: PartnerCode;
  /** Something has come since the rider last asked, a code or a failure. */
  hasAnswer: boolean;
}

export type DrawCode = (change: Partial<PartnerCodeView>) => void;

/** Gets the codes while they are on view. */
export interface PartnerCodes {
  open(): void;
  close(): void;
  refresh(): void;
  /** The rider is back from another screen. */
  comeBack?(): Promise<void>;
}

/** A city whose codes come from a ride system of its own. */
export interface Partner {
  city: City;
  payWay: PayWay;
  /** Lies over the middle of its codes. */
  mark?: ImageSourcePropType;
  /** What finds out whether the rider may have codes, made for each visit anew. */
  gate: () => GateCalls;
  codes: (screen: CodeScreen, draw: DrawCode) => PartnerCodes;
}
