/*
 * Draws one line of a station as a single button: number, badge and arrival on top, both ends of
 * the line below. The same texts feed the visible row and the sentence used as the button's label,
 * so the two stay in step. A press opens the line's detail page, with the navigation handed to
 * LoginCheck as a callback.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoginCheck } from '@/app/gates/LoginCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import type { LineBadge } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { VoiceArrival } from './arrivalText';
import { destination, origin, rowSentence, type RowTexts } from './spoken';

/** Nothing but plain values and the shared badges, so that a reload draws only the rows that changed. */
interface Props extends Omit<RowTexts, 'badge'> {
  lineUuid: string;
  /**
   * The memo compares this by reference, so an equal badge built anew would still redraw the row.
   * With null, the label's sentence gets an undefined badge.
   */
  badge: LineBadge | null;
  /**
   * Decides whether the arrival is drawn at all, and is also the key of its colour in the styles:
   * a new kind needs an entry there.
   */
  kind?: VoiceArrival['kind'];
}

/** A line of a station, and how far its next vehicle is. */
export const VoiceLineRow = memo(function VoiceLineRow({ lineUuid, badge, kind, ...texts }: Props) {
  const { lineNum, arrival, stName, etName } = texts;
  const open = () =>
    LoginCheck(() =>
      routerHelper.navigate({ name: 'BindPersonRouteDetailPage', params: { lineUuid, lineNum } }),
    );
  return (
    <Button
      label={rowSentence({ ...texts, badge: badge?.smallText })}
      onPress={open}
      style={styles.row}
    >
      <View style={styles.line}>
        <Text style={styles.number}>{lineNum}路</Text>
        <LineTag state={badge} />
        {kind && <Text style={[styles.arrival, styles[kind]]}>{arrival}</Text>}
      </View>
      <View style={styles.line}>
        <Mark source={imgs.home.path_bg} width={s(8)} height={s(35)} />
        <View style={styles.ends}>
          <Text style={styles.end}>{origin(stName)}</Text>
          <Text style={styles.end}>{destination(etName)}</Text>
        </View>
      </View>
    </Button>
  );
});

/** Dark enough to be read on white with little sight. */
const ORANGE = '#C94F00';

/**
 * Long line numbers shrink, while the automatic margin pushes the arrival to the right edge.
 */
const styles = StyleSheet.create({
  row: { gap: s(6), paddingVertical: s(10), borderTopWidth: 1, borderColor: colors.line },
  line: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
  number: { flexShrink: 1, fontSize: s(16), fontWeight: '500' },
  arrival: { marginLeft: 'auto', fontSize: s(14), fontWeight: 'bold' },
  arriving: { color: ORANGE },
  coming: { color: colors.text },
  waiting: { color: ORANGE },
  over: { color: colors.primary },
  ends: { flex: 1, gap: s(6) },
  end: { fontSize: s(14), color: colors.secondaryText },
});
