import type { SectionData } from './GoodsData';
import { fair } from './sections/fair';
import { goddessBoxes } from './sections/goddessBoxes';
import { pointsMall } from './sections/pointsMall';
import { staffMall } from './sections/staffMall';

/** Every part of the mall. Another one adds a file of goods, and its line here. */
export const sections: SectionData[] = [
  pointsMall, // no `categoryFirst`
  fair, // 63
  goddessBoxes, // 74
  staffMall, // 76
];

export const findSection = (categoryFirst: unknown): SectionData | undefined =>
  sections.find((section) => section.categoryFirst === (categoryFirst ?? undefined));
