import { market, twin } from './market';
import type { Numeric } from './numeric';

/** What a tap on an advert does, by `detailType`. */
export interface AdvertMaterial {
  /** 1 system browser, 2 article, 3 screen of the app, 9 web page, 10 WeChat mini program. */
  detailType?: Numeric | null;
  /** An address, or JSON text: a route, a mini program, or the advertising SDK's placements. */
  custom?: string | null;
  /** The address where `custom` has none. */
  contentUrl?: string | null;
  /** JSON text of what the rider has to agree to first. */
  detail?: string | null;
  /** Title and HTML of the article. */
  advertName?: string | null;
  fullText?: string | null;
}

export interface Advert {
  id: Numeric;
  /** Address of the picture. */
  coverImgContent?: string | null;
  material?: AdvertMaterial | null;
}

/** What a place for adverts shows now. */
export interface AdvertRecord {
  /** 1 the operator's own adverts, 2 one of the advertising SDK. */
  contentType?: Numeric | null;
  /** Seconds until a popup closes by itself; -1 never. */
  showTime?: Numeric | null;
  advertGroupVos?: Advert[] | null;
}

type AdvertSlot = { locationId: string; userNo?: Numeric };
/** 0 when the rider lets adverts be shown. */
type AdvertSwitch = { status: Numeric };

export const [queryAdvertByLocation, queryAdvertByLocationWalletPage] = twin<
  AdvertSlot,
  AdvertRecord
>('/queryAdvertByLocation');
export const queryCloseUserAdvert = market<void, AdvertSwitch>('/queryCloseUserAdvert');
export const closeUserAdvert = market<AdvertSwitch>('/closeUserAdvert');
