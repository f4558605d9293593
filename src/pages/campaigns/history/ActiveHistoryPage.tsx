/*
 * Lists past campaigns as cards and opens the detail page for the one pressed. One load feeds the
 * page: its waiting state is drawn here, and whatever follows is left to the list. The pressed
 * card passes its whole record on, so the next page needs no request of its own.
 */
import { StyleSheet, View } from 'react-native';

import { rowsOf } from '@/api/answers';
import type { MissionGroup } from '@/api/missionRecords';
import { hisMissionGps } from '@/api/missions';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { LoadedList } from '@/components/loaded/LoadedList';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { picturesOf } from '@/missions/groups';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

/**
 * Kept outside the component, so that `useLoad` gets the same function on each render.
 */
const loadHistory = () => rowsOf(hisMissionGps());

/** The campaigns that are over. */
export function ActiveHistoryPage() {
  const history = useLoad(loadHistory);
  return (
    <View style={styles.page}>
      <MyHeader title="历史活动" />
      {history.now.state === 'loading' ? (
        <EmptyView title="加载中" />
      ) : (
        <LoadedList of={history} renderRow={(item) => <PastCampaign item={item} />} />
      )}
    </View>
  );
}

function PastCampaign({ item }: { item: MissionGroup }) {
  const days = [item.actStartTime, item.actEndTime]
    .map((time) => formatTime(time, 'YYYY-MM-DD'))
    .join(' - ');
  // An empty list of pictures leaves `uri` undefined, and the card goes without a banner.
  const [uri] = picturesOf(item);
  const open = () => routerHelper.navigate({ name: 'ActiveHistoryDetailPage', params: { item } });
  // The label falls back to '' so that a missing name is not read out as "undefined". `!!uri`
  // keeps an empty string from becoming a child outside of a Text.
  return (
    <Button label={`${item.groupName ?? ''}，${days}`} onPress={open} style={styles.card}>
      <Text style={styles.name}>{item.groupName}</Text>
      <Text style={styles.days}>{days}</Text>
      {!!uri && <RemoteImage source={{ uri }} style={styles.banner} />}
    </Button>
  );
}

/**
 * The banner's height follows from its width, 136 for 343, so it doesn't depend on the picture's
 * own size.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  card: { gap: s(4), padding: s(12), borderRadius: s(12), backgroundColor: colors.surface },
  name: { fontSize: s(16), fontWeight: 'bold' },
  days: { fontSize: s(13), color: colors.faintText },
  banner: { width: '100%', aspectRatio: 343 / 136, marginTop: s(6), borderRadius: s(8) },
});
