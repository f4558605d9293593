import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { answerOf, dataOr } from '@/api/endpoint';
import { getLineOriginalInfo, getOverview } from '@/api/lineData';
import type { LineDescription, LineDetail } from '@/api/lineRecords';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { s } from '@/utils/scaleSize';
import { useLoaded } from '@/utils/useLoaded';

import { overviewRows } from './overviewRows';

/** Fare, hours and length of a line, and what its operator writes about it. */
export function LineOverview({ line }: { line: LineDetail }) {
  const { lineUuid, s2eNum } = line;
  const loadDescription = useCallback(
    () =>
      dataOr<LineDescription | undefined>(
        getLineOriginalInfo({ lineUuid, s2eNum: s2eNum ?? '' }),
        undefined,
      ),
    [lineUuid, s2eNum],
  );
  const loadText = useCallback(
    async () => (await answerOf(getOverview({ lineUuid })))?.data?.content ?? '',
    [lineUuid],
  );
  const [description, reloadDescription] = useLoaded(loadDescription, undefined);
  const [text, reloadText] = useLoaded(loadText, '');
  useEffect(reloadDescription, [reloadDescription]);
  useEffect(reloadText, [reloadText]);

  return (
    <View style={styles.panel}>
      {overviewRows(line, description).map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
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
  label: { minWidth: '29%', fontSize: s(15), lineHeight: s(22), color: colors.secondaryText },
  value: { flex: 1, fontSize: s(15), lineHeight: s(22) },
});
