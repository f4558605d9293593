import type { Numeric } from './numeric';

/** A look for the ride-code pages. The addresses are those of its pictures; any may be missing. */
export interface Skin {
  skinType: Numeric;
  skinName?: string;
  skinIntroduce?: string;
  thumbnail?: string;
  /** Fills the screen as a preview. */
  previewDiagram?: string;
  /** Above the code's card. */
  skinUrlOne?: string;
  /** Behind the whole page. */
  skinUrlTwo?: string;
  /** Behind the code. */
  skinUrlThree?: string;
  /** At the left and at the right edge. */
  skinUrlFour?: string;
  skinUrlFive?: string;
  /** Banner of the skin in use. */
  skinUrlNine?: string;
  /** Takes the thumbnail's place while the rider can't use the skin. */
  skinUrlTen?: string;
}

/** A skin that the rider has. */
export interface UserSkin {
  skinType: Numeric;
  /** 0 marks the one in use. */
  sort?: Numeric;
  /** 1 for a time, 2 for good. */
  configType?: number;
  /** Days that it lasts. */
  timeSpan?: Numeric;
  endTime?: string;
  /** 1 when its time is over. */
  isExpiration?: number;
  tblSkinType?: Skin;
}
