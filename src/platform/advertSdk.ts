import type { Subscription } from '@/utils/subscription';

import { onNativeEvent } from './nativeEvents';
import { nativeModule } from './nativeModule';

export type AdvertKind = 'splash' | 'interstitial' | 'banner';

export interface AdvertSize {
  width: number;
  height: number;
}

/** Its events carry the id of the advert that they are about. */
interface AdvertModule {
  init(appId: string, debug: boolean): Promise<unknown>;
  /** A banner asks for a size and is told its own. */
  load(
    advert: string,
    kind: AdvertKind,
    placementId: string,
    size?: AdvertSize,
  ): Promise<AdvertSize | undefined>;
  /** Done when the advert is on screen. */
  show(advert: string): Promise<void>;
  destroy(advert: string): void;
}

const NAME = 'AdvertModule';

const module = nativeModule<AdvertModule>(NAME);

let created = 0;

export const initAdvertSdk = (appId: string, debug: boolean): Promise<unknown> =>
  module.init(appId, debug);

/** One advert that the advertising SDK fetches and draws. Both may fail. */
export class SdkAdvert {
  readonly id: string;
  private readonly subscriptions: Subscription[] = [];

  constructor(
    private readonly kind: AdvertKind,
    private readonly placementId: string,
  ) {
    this.id = `${kind}-${++created}`;
  }

  async load(size?: AdvertSize): Promise<AdvertSize | undefined> {
    if (!this.placementId) throw new Error('没有广告位');
    return module.load(this.id, this.kind, this.placementId, size);
  }

  show(): Promise<void> {
    return module.show(this.id);
  }

  /** The rider has closed the advert or, with "skipped", cut it short. */
  on(event: 'closed' | 'skipped', listener: () => void): void {
    const ifMine = (advert: string) => {
      if (advert === this.id) listener();
    };
    this.subscriptions.push(onNativeEvent(NAME, event, ifMine));
  }

  destroy(): void {
    this.subscriptions.forEach((subscription) => subscription.remove());
    module.destroy(this.id);
  }
}
