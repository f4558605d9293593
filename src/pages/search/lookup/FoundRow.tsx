import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { discount } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CaptionedIcon } from './CaptionedIcon';
import { describe } from './describe';
import { HighlightText } from './HighlightText';
import { LineChips } from './LineChips';
import { RowControl, type RowControlProps } from './RowControl';
import { targetOf } from './targets';

/** A line, a station or a place, among the results or in the history. */
export function FoundRow(props: RowControlProps) {
  const { found, marks, start, onOpen, onRemove } = props;
  const { title, detail, lines } = describe(found);
  const hasDiscount = found.searchType === '1' && marks.hasDiscount(found.s2eNum);
  const isPlace = found.searchType === '3';

  const content = (
    <>
      <Image source={iconOf(found.searchType)} style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.heading}>
          {/* Below a place its name stands once more, in full. */}
          <HighlightText
            title={title}
            searchVal={found.searchVal}
            numberOfLines={isPlace ? 1 : undefined}
          />
          <LineTag state={hasDiscount && discount} />
        </View>
        {!!detail && <Text style={styles.detail}>{detail}</Text>}
        {lines.length > 0 && <LineChips names={lines} />}
      </View>
      {isPlace && !onRemove && <CaptionedIcon source={imgs.common.go_ic} text="到这去" />}
    </>
  );

  const spoken = [title, hasDiscount && discount.smallText, isPlace ? '到这去' : detail, ...lines];
  return (
    <View style={[styles.row, !!onRemove && styles.edited]}>
      {onRemove ? (
        <View style={styles.main}>{content}</View>
      ) : (
        <Button
          label={spoken.filter(Boolean).join('，')}
          onPress={() => onOpen(targetOf(found, start))}
          style={styles.main}
        >
          {content}
        </Button>
      )}
      <RowControl {...props} />
    </View>
  );
}

const iconOf = (searchType: string) => {
  const { bus_ic, station_ic, address_ic } = imgs.common;
  return { '1': bus_ic, '2': station_ic, '3': address_ic }[searchType];
};

const styles = StyleSheet.create({
  row: {
    minHeight: s(66),
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: s(8),
    backgroundColor: colors.surface,
  },
  edited: { backgroundColor: '#F7F7F7' },
  main: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    paddingLeft: s(14),
    paddingVertical: s(10),
  },
  icon: { width: s(24), height: s(24) },
  texts: { flex: 1, gap: s(4) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  detail: { fontSize: s(13), color: colors.secondaryText },
});
