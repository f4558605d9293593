/*
 * Shows an advert as a layer over the app and keeps the layer's handle by advert id. The advert's
 * buttons only emit events, so the layer stays until `destroy` closes it.
 */
import { addLayer, type LayerHandle } from '@/components/overlay/layers';

import type { AdvertKind, AdvertSize } from '../advertSdk';

import { AdvertScreen } from './AdvertBox';

const shown = new Map<string, LayerHandle>();

/** Every placement has an advert: a plain box with its button. */
export const AdvertModule = {
  load: (_advert: string, _kind: AdvertKind, _placementId: string, size?: AdvertSize) => size,

  loadRewarded: () => undefined,

  show(advert: string): void {
    shown.set(advert, addLayer(<AdvertScreen advert={advert} />, { label: '广告' }));
  },

  // An id that isn't shown is passed over.
  destroy(advert: string): void {
    shown.get(advert)?.close();
    shown.delete(advert);
  },
};
