import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { EmptyView } from '@/components/EmptyView';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import type { CampaignTheme } from '../looks/CampaignTheme';
import { texts } from '../looks/texts';
import { Themed } from '../looks/Themed';

interface Props<Entry> {
  theme: CampaignTheme;
  title: string;
  /** Gives nothing where it failed; the same function on each drawing. */
  load: () => Promise<Entry[] | undefined>;
  /** Which of the entries are listed; all without it. */
  keeps?: (entry: Entry) => boolean;
  head?: (entries: Entry[]) => ReactNode;
  /** What stands side by side on an entry's card. */
  row: (entry: Entry) => ReactNode;
  emptyText: string;
  /** The page's dialogs. */
  children?: ReactNode;
}

/** What has happened to the rider in a campaign, one card for each entry. */
export function LogPage<Entry>({ load, keeps, row, ...props }: Props<Entry>) {
  const log = useLoad(load);
  return (
    <Themed value={props.theme}>
      <View style={styles.page}>
        <MyHeader title={props.title} />
        {/* The head stands over an empty list, too. */}
        <Loaded of={log} none={null}>
          {(entries) => (
            <>
              {props.head && <View style={styles.head}>{props.head(entries)}</View>}
              <FlatList
                data={keeps ? entries.filter(keeps) : entries}
                keyExtractor={(_, at) => String(at)}
                renderItem={({ item }) => <View style={[texts.row, styles.card]}>{row(item)}</View>}
                ListEmptyComponent={<EmptyView title={props.emptyText} />}
                contentContainerStyle={styles.list}
              />
            </>
          )}
        </Loaded>
        {props.children}
      </View>
    </Themed>
  );
}

export const LogTime = ({ time }: { time: string | null | undefined }) => (
  <Text style={texts.note}>{formatTime(time, 'YYYY年MM月DD日 HH:mm')}</Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  head: { gap: s(14), paddingHorizontal: s(15), paddingTop: s(10) },
  list: { flexGrow: 1, gap: s(10), paddingHorizontal: s(15), paddingVertical: s(10) },
  card: { minHeight: s(66), padding: s(12), borderRadius: s(10), backgroundColor: colors.surface },
});
