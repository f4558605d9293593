/*
 * Draws placeholder adverts, either a full screen or a banner, whose buttons emit `AdvertModule`
 * events through `phone`. Neither component takes itself away: it stays until its owner removes
 * it. What a full-screen advert shows, and which event its corner button emits, follows from the
 * start of its id.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';

import { phone } from './phone';

/**
 * The advert's id goes along, so that a listener can tell which advert ended.
 */
const endAdvert = (event: 'closed' | 'skipped' | 'rewarded', advert: string) =>
  phone.emit('AdvertModule', event, advert);

/** What the advertising SDK draws over the app. */
export function AdvertScreen({ advert }: { advert: string }) {
  // An id such as `splash-1` gets a skip button that emits `skipped`; `rewarded-1` gets a second
  // button for watching to the end; other ids are drawn as an interstitial.
  const splash = advert.startsWith('splash');
  const video = advert.startsWith('rewarded');
  // The reward goes out before the close, so that a listener that finishes on `closed` already
  // knows of it. The corner button emits `closed` alone, without a reward.
  const watch = () => {
    endAdvert('rewarded', advert);
    endAdvert('closed', advert);
  };
  return (
    <View style={styles.screen}>
      <Button
        label={splash ? '跳过' : '关闭'}
        onPress={() => endAdvert(splash ? 'skipped' : 'closed', advert)}
        style={styles.end}
      >
        <Text style={styles.endText}>{splash ? '跳过' : '×'}</Text>
      </Button>
      {video ? (
        <Button label="看完" onPress={watch} textStyle={styles.text} />
      ) : (
        <Text style={styles.text}>{splash ? '开屏广告' : '插屏广告'}</Text>
      )}
    </View>
  );
}

/**
 * The size has to come from the caller: the banner's own styles set none.
 */
interface BannerProps {
  advert: string;
  style: { width: number; height: number };
}

/** What the advertising SDK draws into a screen. */
export function AdvertBanner({ advert, style }: BannerProps) {
  return (
    <View style={[styles.banner, style]}>
      <Text style={styles.text}>横幅广告</Text>
      <Button label="关闭" onPress={() => endAdvert('closed', advert)} style={styles.close}>
        <Text style={styles.endText}>×</Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#2f6f8f',
  },
  banner: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#2f6f8f' },
  text: { fontSize: 20, color: '#ffffff' },
  end: {
    position: 'absolute',
    top: 24,
    right: 16,
    minWidth: 44,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 20,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  endText: { fontSize: 16, lineHeight: 20, color: '#ffffff' },
});
