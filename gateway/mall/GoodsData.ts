import type { MallCategory } from '../../src/api/mallRecords';
import type { Visit } from '../missions/GroupData';

import type { Order } from './Shop';

/** How goods are handed over: `transWay`. */
export const WAY = { code: 2, sms: 3, post: 5 } as const;

/** The `goodsType` of goods that are ordered with an address. */
export const POSTED = 3;

/** One variant of the goods. What it costs decides its price type. */
export interface VariantData {
  modelName?: string;
  /** Yuan. */
  price?: number;
  point?: number;
  marketPrice: number;
  stock: number;
  /** It can also be had for this much cash alone. */
  fullPrice?: number;
}

export interface GoodsData {
  goodsId: number;
  goodsName: string;
  categoryCode: string;
  /** Addresses; the first stands for the goods. */
  pictures: string[];
  way: (typeof WAY)[keyof typeof WAY];
  /** 1 unless it says so; 3 for what goes by post. */
  goodsType?: number;
  salesDesc?: string;
  isRecommended?: boolean;
  /** Pieces of each price entry for one rider, and when: in minutes from the mall's first visit. */
  quota?: { count: number; minutes: [from: number, to: number] };
  variants: VariantData[];
  /** In place of the usual hand-over: runs `seconds` after the payment, until when the order waits. */
  delivery?: { seconds: number; arrive: (order: Order, visit: Visit) => void };
}

/** A part of the mall with goods of its own. */
export interface SectionData {
  /** The points mall itself has none. */
  categoryFirst?: string;
  categories: MallCategory[];
  goods: GoodsData[];
}

export const pictures = (...names: string[]): string[] =>
  names.map((name) => `/images/things/${name}.svg`);
