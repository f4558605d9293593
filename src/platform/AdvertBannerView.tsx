import { requireNativeComponent, UIManager, type ViewStyle } from 'react-native';

import { AdvertBanner } from './standIn/AdvertBox';

interface Props {
  /** A loaded banner's id. */
  advert: string;
  style: { width: number; height: number } & ViewStyle;
}

const NAME = 'AdvertBannerView';

/** The advertising SDK's own view of a banner. */
export const AdvertBannerView = UIManager.hasViewManagerConfig(NAME)
  ? requireNativeComponent<Props>(NAME)
  : AdvertBanner;
