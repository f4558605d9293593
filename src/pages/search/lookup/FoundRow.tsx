/*
 * Draws one search entry as a row with icon, texts and a control at its right end. `describe`
 * turns the entry into title, detail and lines, and `searchType` then decides the rest: '1' gets
 * the discount tag and a favourite button, '2' a button for a trip there, '3' a caption inside the
 * row itself. Opening goes out through `onOpen` with a target built from the entry, so the row
 * does no navigation of its own. Passing `onRemove` switches the whole row to editing.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import type { Target } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { discount } from '@/components/getLineState';
import { Icon } from '@/components/Icon';
import { LineTag } from '@/components/LineTag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { SearchHistoryEntry, TripEndpoint } from '../records';

import { describe } from './describe';
import { HighlightText } from './HighlightText';
import { LineChips } from './LineChips';
import { targetOf, tripTo } from './targets';
import type { LineMarks } from './useLineMarks';

/**
 * The presence of `onRemove` is the editing switch; there is no separate flag. A caller must pass
 * undefined, not an idle function, to keep the row openable.
 */
export interface FoundRowProps {
  found: SearchHistoryEntry;
  marks: LineMarks;
  /** Where trips to it begin. */
  start?: TripEndpoint;
  /**
   * Gets the finished target both from a press on the row and from the station's trip button, so
   * the caller handles the two in one place.
   */
  onOpen: (target: Target) => void | Promise<void>;
  /** While the history is being edited: the row opens nothing then. */
  onRemove?: () => void | Promise<void>;
}

/** A line, a station or a place, among the results or in the history. */
export function FoundRow(props: FoundRowProps) {
  // The props are also kept whole, because `RowControl` takes the same set.
  const { found, marks, start, onOpen, onRemove } = props;
  const { title, detail, lines } = describe(found);
  // The type is checked first, so `s2eNum` is read and looked up for entries of type '1' only.
  const hasDiscount = found.searchType === '1' && marks.hasDiscount(found.s2eNum);
  // A place has one action, so its caption sits inside the pressable part and `RowControl` adds
  // nothing for it.
  const isPlace = found.searchType === '3';

  // Built once and wrapped below in either a plain view or a button, so the row looks alike in
  // both modes apart from its background and a place's caption.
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

  // One label for the whole button. `filter(Boolean)` drops false and empty parts before joining:
  // a place without lines reads as its title, then '到这去', while a line without discount, detail or
  // lines reads as its title alone. A place's detail is left out of the label though it is drawn.
  const spoken = [title, hasDiscount && discount.smallText, isPlace ? '到这去' : detail, ...lines];
  // The control stands beside the main button and not within it, so pressing it does not open the
  // row as well.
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

/**
 * Any type other than the three keys gives undefined, and the image then has no source.
 */
const iconOf = (searchType: string) => {
  const { bus_ic, station_ic, address_ic } = imgs.common;
  return { '1': bus_ic, '2': station_ic, '3': address_ic }[searchType];
};

/** What else can be done with a result, at the right end of its row. */
function RowControl({ found, marks, start, onOpen, onRemove }: FoundRowProps) {
  const { cuo_ic, is_coll, no_coll, go_ic } = imgs.common;
  // Comes before the checks by type, so that while editing each row offers removal and nothing
  // else.
  if (onRemove) {
    const label = `删除${describe(found).title}`;
    return <Icon source={cuo_ic} label={label} onPress={onRemove} width={s(16)} />;
  }
  if (found.searchType === '1') {
    // Read from `marks` on each render and not kept here, so word and picture follow the shared
    // state.
    const isFavourite = marks.isFavourite(found.lineUuid);
    const text = isFavourite ? '已收藏' : '收藏';
    return (
      <Button label={text} onPress={() => marks.onToggleFavourite(found)} style={styles.control}>
        <CaptionedIcon source={isFavourite ? is_coll : no_coll} text={text} />
      </Button>
    );
  }
  // The row itself opens `targetOf(found, start)`; this button asks for a trip to the station by
  // name instead.
  if (found.searchType === '2') {
    return (
      <Button
        label="到这去"
        onPress={() => onOpen(tripTo(found.name, start))}
        style={styles.control}
      >
        <CaptionedIcon source={go_ic} text="到这去" />
      </Button>
    );
  }
  return null;
}

/** A picture over the word that says what it does. */
const CaptionedIcon = ({ source, text }: { source: ImageSourcePropType; text: string }) => (
  <View style={styles.captioned}>
    <Image source={source} style={styles.picture} />
    <Text style={styles.caption}>{text}</Text>
  </View>
);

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
  control: { alignSelf: 'stretch', justifyContent: 'center', marginLeft: s(8) },
  /** Equally wide whatever it says, so that the pictures of a list stand below each other. */
  captioned: { minWidth: s(56), alignItems: 'center', gap: s(2) },
  picture: { width: s(22), height: s(22) },
  caption: { fontSize: s(11), color: colors.secondaryText },
});
