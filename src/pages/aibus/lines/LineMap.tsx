/*
 * Shows a session's map with the header, a failure notice and round buttons laid over it. The
 * session does the work: it is given the web view through `attach`, loads the path once the page
 * has loaded, and is observed for `hasFailed`, which brings up the notice with its retry. A change
 * of `operate` mounts a new web view, whose load event asks for the path again.
 */
import { useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { MyHeader } from '@/components/MyHeader';
import { colors } from '@/components/theme';
import { AiBusMapV2, type AiBusMapOptions } from '@/maps/AiBusMapV2';
import { AmapWebView } from '@/maps/AmapWebView';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { look } from '../shared/look';

import type { MappedLine } from './MappedLine';

/**
 * `showLabel` is left out because this component does not pass it on to the map page, so a caller
 * cannot set it in vain.
 */
interface Props extends Omit<AiBusMapOptions, 'showLabel'> {
  session: MappedLine;
  hasSwitcher?: boolean;
  /** How far above the map's lower edge its buttons end. */
  buttonsAt: number;
  style?: ViewStyle;
}

const openSwitcher = () => routerHelper.navigate('RouteListPage');

/** A session's map, with the way back and its round buttons over it. */
export function LineMap({ session, operate = 1, enableZoomControl, ...props }: Props) {
  // These are called without their session, as a ref or a press handler, so they must not rely on
  // `this` being set by the call.
  const { attach, loadPath, fitStops, centreOnRider } = session;
  const { hasFailed } = useObserved(session);
  // Renders that leave both options alone, such as one caused by `hasFailed`, hand the web view
  // the same page object instead of a newly built one.
  const page = useMemo(
    () => AiBusMapV2({ operate, enableZoomControl }),
    [operate, enableZoomControl],
  );
  const button = (
    label: string,
    icon: 'list_icon' | 'station_icon' | 'myLocation',
    onPress: () => void | Promise<void>,
  ) => {
    // With `operate` 1 the icon's own name is used, with any other value the name with "Off"
    // added: 'list_icon' becomes 'list_iconOff'. Each icon therefore needs both pictures in
    // `imgs.aiBus`.
    const source = imgs.aiBus[operate === 1 ? icon : (`${icon}Off` as const)];
    return <Icon label={label} source={source} width={s(41)} onPress={onPress} />;
  };
  return (
    <View style={[look.fill, props.style]}>
      <MyHeader leftIconType="circle" style={look.overMap} />
      {/* A frame that gets another page just as its screen returns stays unpainted in a browser. */}
      <AmapWebView key={operate} ref={attach} source={page} onLoad={() => void loadPath()} />
      {hasFailed && (
        <View style={styles.failure}>
          <LoadFailure onReload={session.retry} small />
        </View>
      )}
      <View style={[styles.buttons, { bottom: props.buttonsAt }]}>
        {props.hasSwitcher && button('切换线路', 'list_icon', openSwitcher)}
        {button('全部站点', 'station_icon', fitStops)}
        {button('我的位置', 'myLocation', centreOnRider)}
      </View>
    </View>
  );
}

/**
 * Both overlays are positioned absolutely and take no room from the map. The distance of the
 * buttons from the lower edge is missing here because it comes from `buttonsAt`.
 */
const styles = StyleSheet.create({
  failure: {
    position: 'absolute',
    top: s(60),
    alignSelf: 'center',
    paddingHorizontal: s(24),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  buttons: { position: 'absolute', right: s(12), gap: s(4) },
});
