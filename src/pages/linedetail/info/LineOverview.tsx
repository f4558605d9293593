/*
 * Shows a table of facts about a line and, below it, the text written about it. Two requests feed
 * the panel independently: the description completes the table through `overviewRows`, and the
 * text goes to a web view. Either can arrive first.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { dataOf } from '@/api/answers';
import { getLineOriginalInfo, getOverview } from '@/api/lineData';
import type { LineDetail } from '@/api/lineRecords';
import { Loaded } from '@/components/loaded/Loaded';
import { useExtra } from '@/components/loaded/useExtra';
import { useLoad } from '@/components/loaded/useLoad';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { s } from '@/utils/scaleSize';

import { overviewRows } from './overviewRows';

/** Fare, hours and length of a line, and what its operator writes about it. */
export function LineOverview({ line }: { line: LineDetail }) {
  const { lineUuid, s2eNum } = line;
  // An answer without data becomes `{}`, which still counts as a value: the table then draws from
  // `line` alone, with the length as 0. Without that fallback there would be no description for
  // `overviewRows` to read.
  const description = useLoad(
    useCallback(
      async () => (await dataOf(getLineOriginalInfo({ lineUuid, s2eNum: s2eNum ?? '' }))) ?? {},
      [lineUuid, s2eNum],
    ),
  );
  // Starts as the empty string, and missing content gives the same, so the web view below is left
  // out until there is something to show.
  const [text] = useExtra(
    useCallback(async () => (await getOverview({ lineUuid })).data?.content ?? '', [lineUuid]),
    '',
  );
  return (
    <View style={styles.panel}>
      <Loaded of={description} small>
        {(known) =>
          overviewRows(line, known).map(({ label, value }) => (
            <View key={label} style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))
        }
      </Loaded>
      {!!text && <WebViewHtmlView content={text} />}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: s(12),
    marginHorizontal: s(12),
    padding: s(16),
    borderRadius: s(10),
    backgroundColor: colors.surface,
  },
  row: { flexDirection: 'row', gap: s(8) },
  /** The values stand one under the other. */
  label: { minWidth: '32%', fontSize: s(15), lineHeight: s(22), color: colors.secondaryText },
  value: { flex: 1, fontSize: s(15), lineHeight: s(22) },
});
