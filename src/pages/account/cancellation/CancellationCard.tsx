/*
 * Draws one application to close an account: its status, the reason if there is one to show, when
 * it was made and when it ended. The status code picks what varies, the colour of the heading too,
 * and `endOf` turns it into the closing line.
 */
import { StyleSheet, View } from 'react-native';

import type { CancellationApplication } from '@/api/account';
import { sameCode } from '@/api/numeric';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { LoginOutTypeEnum } from '@/utils/enums';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

/**
 * Compared through `sameCode`, as a status may come as 3 or as '3'.
 */
const COMPLETED = 2;
const REJECTED = 3;
const WITHDRAWN = 4;

const FORM = 'YYYY-MM-DD HH:mm';

/** When the application was dealt with; nothing while it runs. */
function endOf({ status, ...times }: CancellationApplication): string | undefined {
  // Completion and rejection share a label but not a field: a rejected application has its time in
  // `failTime`.
  if (sameCode(status, COMPLETED)) return `审核时间：${formatTime(times.successTime, FORM)}`;
  if (sameCode(status, REJECTED)) return `审核时间：${formatTime(times.failTime, FORM)}`;
  if (sameCode(status, WITHDRAWN)) return `取消时间：${formatTime(times.cancelTime, FORM)}`;
  return undefined;
}

export function CancellationCard({ application }: { application: CancellationApplication }) {
  const { status, failReason, createTime } = application;
  // A completed application shows no reason, even if the server sent one.
  const reason = sameCode(status, COMPLETED) ? undefined : failReason;
  const end = endOf(application);
  return (
    <View style={styles.card}>
      <Text style={[styles.status, sameCode(status, REJECTED) && styles.rejected]}>
        {LoginOutTypeEnum[status]}
      </Text>
      {!!reason && <Text>{reason}</Text>}
      <Text style={styles.time}>{`申请时间：${formatTime(createTime, FORM)}`}</Text>
      {!!end && <Text style={styles.time}>{end}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: s(6), padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
  status: { fontSize: s(16), fontWeight: 'bold' },
  rejected: { color: colors.primary },
  time: { fontSize: s(13), color: colors.secondaryText },
});
