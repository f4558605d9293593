/*
 * Lays out the top bar of the home page: the weather on the left, the search bar in the middle,
 * the messages on the right. Weather and the unread flag come in as props, and the component keeps
 * no state. Search opens without a login check, while messages pass through LoginCheck first.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { Weather } from '@/api/mapService';
import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import type { LatLng } from '@/transit/position/homePoint';
import { s } from '@/utils/scaleSize';

interface Props {
  weather?: Weather;
  hasMsgNoRead: boolean;
  /**
   * A function and not a value, so that the search starts from the position at the moment of the
   * tap, not from that of the last render.
   */
  getPosition: () => LatLng;
}

/** Weather, search and messages. */
export function HomeHeader({ weather, hasMsgNoRead, getPosition }: Props) {
  // HomePage looks for the same stored key when it starts and opens the search page if it finds
  // something. The deletion is awaited, so the key is gone before the new search page opens.
  const openSearch = async () => {
    // A search that was left for a login ends with a new one.
    await store.delete('noLoginSE');
    routerHelper.navigate({ name: 'SearchPage', params: { start: getPosition(), end: {} } });
  };
  return (
    <MyHeader
      leftView={<WeatherView weather={weather} />}
      title={<SearchBar onPress={openSearch} />}
      rightView={
        <View>
          <Icon
            source={imgs.home.msg}
            label="消息"
            onPress={() => LoginCheck(() => routerHelper.navigate('MsgPage'))}
            width={s(24)}
          />
          {hasMsgNoRead && <View style={styles.dot} />}
        </View>
      }
    />
  );
}

/**
 * Without weather only the waiting text shows; the second line needs the whole record.
 */
const WeatherView = ({ weather }: Pick<Props, 'weather'>) => (
  <View style={styles.weather}>
    <Text style={styles.small}>{weather ? weather.city : '天气获取中...'}</Text>
    {weather && (
      <Text style={styles.small}>
        {weather.weather} {weather.temperature}℃
      </Text>
    )}
  </View>
);

/**
 * Serves both as the visible hint and as the button's label, so the two cannot drift apart.
 */
const SEARCH = '搜索公交线路、车站、地点';

const SearchBar = ({ onPress }: { onPress: () => Promise<void> }) => (
  <Button label={SEARCH} onPress={onPress} style={styles.search}>
    <Image source={imgs.common.search} style={styles.glass} />
    <Text style={styles.hint} numberOfLines={1}>
      {SEARCH}
    </Text>
  </Button>
);

const styles = StyleSheet.create({
  weather: { paddingLeft: s(12), paddingRight: s(8) },
  small: { fontSize: s(11) },
  search: {
    flex: 1,
    height: s(38),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(6),
    paddingHorizontal: s(12),
    borderRadius: s(19),
    backgroundColor: colors.surface,
  },
  glass: { width: s(16), height: s(16) },
  hint: { flexShrink: 1, fontSize: s(13), color: colors.faintText },
  dot: {
    position: 'absolute',
    top: s(9),
    right: s(9),
    width: s(8),
    height: s(8),
    borderRadius: s(4),
    backgroundColor: colors.primary,
  },
});
