/*
 * Loads a banner through the advertising SDK and shows the native view once it has come. The
 * effect owns the `SdkAdvert`: it listens, loads, and destroys it on removal or when the placement
 * changes. A closed banner and a failed load both end in `close`, which hides the component and
 * tells the owner.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { placementId, type PlacementIds } from '@/app/adverts/placement';
import { myConfig } from '@/app/config';
import { AdvertBannerView } from '@/platform/AdvertBannerView';
import { SdkAdvert, type AdvertSize } from '@/platform/advertSdk';
import { s } from '@/utils/scaleSize';

import { colors } from '../theme';

interface Props {
  postIdInfo: PlacementIds;
  /** The rider closed the banner; or it didn't load, then with the failure as JSON text. */
  onADClose?: (failure?: string) => void;
}

/**
 * Also the size of the view when the load reports none.
 */
const ASKED: AdvertSize = { width: myConfig.SCREEN_WIDTH, height: s(80) };

/** A banner that the advertising SDK draws. */
export function SdkBannerAd({ postIdInfo, onADClose }: Props) {
  // The effect depends on this id and not on `postIdInfo`, which may be a new object at each
  // render and would then load a new banner each time.
  const placement = placementId(postIdInfo);
  const [loaded, setLoaded] = useState<{ advert: string; size: AdvertSize }>();
  const [closed, setClosed] = useState(false);

  const close = useEffectEvent((failure?: string) => {
    setClosed(true);
    onADClose?.(failure);
  });

  useEffect(() => {
    const banner = new SdkAdvert('banner', placement);
    let open = true;
    // Listens before the load begins, and passes no argument on, since one would count as a
    // failure.
    banner.on('closed', () => close());
    banner.load(ASKED).then(
      (size = ASKED) => open && setLoaded({ advert: banner.id, size }),
      (error: Error) => open && close(JSON.stringify({ message: error.message })),
    );
    return () => {
      open = false;
      banner.destroy();
    };
  }, [placement]);

  if (closed) return null;
  return (
    <View style={[styles.area, { minHeight: ASKED.height }]}>
      {loaded && <AdvertBannerView advert={loaded.advert} style={loaded.size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    width: s(375),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
  },
});
