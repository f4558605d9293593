/*
 * Draws one card picture, lit or grey, at the given width and 1.25 times as high: 40 wide gives 50
 * high.
 */
import { imgs } from '@/assets/imgs';
import { RemoteImage } from '@/components/RemoteImage';

import type { CardKind } from './cardKinds';

interface Props {
  kind: CardKind;
  width: number;
  isLit?: boolean;
  /** Where no text beside it names the card. */
  alt?: string;
}

export const FuCard = ({ kind, width, isLit = true, alt }: Props) => (
  <RemoteImage
    source={imgs.erliuYearAct[isLit ? kind.lit : kind.grey]}
    style={{ width, height: width * 1.25 }}
    contentFit="contain"
    alt={alt}
  />
);
