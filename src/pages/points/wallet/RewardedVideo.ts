import { store } from '@/app/store';
import { SdkAdvert } from '@/platform/advertSdk';

export interface VideoCalls {
  /** A video that comes when the rider has gone elsewhere is not shown. */
  isWanted: () => boolean;
  /** Once for each video. */
  onReward: () => void;
}

/** Plays the advertising SDK's videos for a reward, one at a time. */
export class RewardedVideo {
  private advert?: SdkAdvert;
  private isUnderWay = false;

  async play(placementId: string, { isWanted, onReward }: VideoCalls): Promise<void> {
    if (this.isUnderWay) return;
    this.close();
    this.isUnderWay = true;
    const advert = new SdkAdvert('rewarded', placementId);
    this.advert = advert;
    const isCurrent = () => this.advert === advert;

    let isRewarded = false;
    advert.on('rewarded', () => {
      if (!isRewarded) onReward();
      isRewarded = true;
      this.isUnderWay = false;
    });
    advert.on('closed', () => this.close());
    try {
      await advert.loadFor(String((await store.get('userId')) ?? ''));
      if (isCurrent() && isWanted()) return await advert.show();
    } catch {
      // The rider sees nothing, and can try again.
    }
    if (isCurrent()) this.close();
  }

  close(): void {
    this.advert?.destroy();
    this.advert = undefined;
    this.isUnderWay = false;
  }
}
