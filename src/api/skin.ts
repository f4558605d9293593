import type { Numeric } from './numeric';

/** A look for the ride-code pages. The addresses are those of its pictures; any may be missing. */
export interface Skin {
  skinType: Numeric;
  skinName?: string | null;
  skinIntroduce?: string | null;
  thumbnail?: string | null;
  /** Fills the screen as a preview. */
  previewDiagram?: string | null;
  /** Above the code's card. */
  skinUrlOne?: string | null;
  /** Behind the whole page. */
  skinUrlTwo?: string | null;
  /** Behind the code. */
  skinUrlThree?: string | null;
  /** At the left and at the right edge. */
  skinUrlFour?: string | null;
  skinUrlFive?: string | null;
  /** Banner of the skin in use. */
  skinUrlNine?: string | null;
  /** Takes the thumbnail's place while the rider can't use the skin. */
  skinUrlTen?: string | null;
}

/** A skin that the rider has. */
export interface UserSkin {
  skinType: Numeric;
  /** 0 marks the one in use. */
  sort?: Numeric | null;
  /** 1 for a time, 2 for good. */
  configType?: number | null;
  /** Days that it lasts. */
  timeSpan?: Numeric | null;
  endTime?: string | null;
  /** 1 when its time is over. */
  isExpiration?: number | null;
  tblSkinType?: Skin | null;
}
