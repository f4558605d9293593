/*
 * Offers the two scopes of the announcements as radio rows, of which the one equal to
 * broadcastType is marked. It holds no choice itself: a press reports the value, and the mark
 * moves when the parent passes it back.
 */
import { StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { ListGroup } from '@/components/ListGroup';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { ALL_LINES, FAVOURITE_LINES } from '../broadcastTypes';

/**
 * The values serve as React keys too, so they must differ.
 */
const scopes = [
  { text: '站点全部线路', value: ALL_LINES },
  { text: '站点收藏线路', value: FAVOURITE_LINES },
];

interface Props {
  broadcastType: number;
  onChange: (change: { broadcastType: number }) => void;
}

/** Which lines of the station are announced. */
export const ScopeRows = ({ broadcastType, onChange }: Props) => (
  <ListGroup title="提醒线路范围">
    {scopes.map(({ text, value }) => {
      // Steers the icon, the checked state and the label, which reads 已设置播报… for the chosen row
      // and 切换为播报… for the other. A broadcastType that matches neither leaves both unmarked.
      const isChosen = value === broadcastType;
      return (
        <Button
          key={value}
          role="radio"
          label={`${isChosen ? '已设置' : '切换为'}播报${text}`}
          checked={isChosen}
          onPress={() => onChange({ broadcastType: value })}
          style={styles.row}
        >
          <Text style={styles.text}>{text}</Text>
          <Mark source={isChosen ? imgs.home.onClick : imgs.home.unClick} width={s(22)} />
        </Button>
      );
    })}
  </ListGroup>
);

const styles = StyleSheet.create({
  row: {
    minHeight: s(52),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: s(16),
    backgroundColor: colors.surface,
  },
  text: { flex: 1, fontSize: s(15) },
});
