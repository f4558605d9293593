import type { Subscription } from '@/utils/subscription';

import { onNativeEvent } from './nativeEvents';
import { nativeModule } from './nativeModule';

export type AdvertKind = 'splash' | 'interstitial' | 'banner' | 'rewarded';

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
  /** The network tells the operator which rider has earned the reward. */
  loadRewarded(advert: string, placementId: string, userId: string): Promise<void>;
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

  /** Loads a video whose reward goes to this rider. */
  async loadFor(userId: string): Promise<void> {
    if (!this.placementId) throw new Error('没有广告位');
    return module.loadRewarded(this.id, this.placementId, userId);
  }

  show(): Promise<void> {
    return module.show(this.id);
  }

  /** The rider has closed the advert, cut it short ("skipped") or earned a video's reward. */
  on(event: 'closed' | 'skipped' | 'rewarded', listener: () => void): void {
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
