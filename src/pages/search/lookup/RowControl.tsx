/*
 * Chooses the single control at the end of a result's row: removal while editing, otherwise a
 * favourite switch for type '1', a trip button for type '2' and nothing for the rest. It keeps no
 * state; the favourite mark comes from `marks` and each press goes to a callback.
 */
import { StyleSheet } from 'react-native';

import type { Target } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { s } from '@/utils/scaleSize';

import type { SearchHistoryEntry, TripEndpoint } from '../records';

import { CaptionedIcon } from './CaptionedIcon';
import { describe } from './describe';
import { tripTo } from './targets';
import type { LineMarks } from './useLineMarks';

/**
 * Passing `onRemove` is in itself the switch to editing, so it must be undefined at other times.
 */
export interface RowControlProps {
  found: SearchHistoryEntry;
  marks: LineMarks;
  /** Where trips to it begin. */
  start?: TripEndpoint;
  onOpen: (target: Target) => void | Promise<void>;
  /** While the history is being edited: the row opens nothing then. */
  onRemove?: () => void | Promise<void>;
}

/** What else can be done with a result, at the right end of its row. */
export function RowControl({ found, marks, start, onOpen, onRemove }: RowControlProps) {
  const { cuo_ic, is_coll, no_coll, go_ic } = imgs.common;
  if (onRemove) {
    // The title is part of the label, so that the removal buttons of several rows can be told
    // apart when spoken.
    const label = `删除${describe(found).title}`;
    return <Icon source={cuo_ic} label={label} onPress={onRemove} width={s(16)} />;
  }
  if (found.searchType === '1') {
    // Word and picture both hang on this one value and so cannot disagree.
    const isFavourite = marks.isFavourite(found.lineUuid);
    const text = isFavourite ? '已收藏' : '收藏';
    return (
      <Button label={text} onPress={() => marks.onToggleFavourite(found)} style={styles.control}>
        <CaptionedIcon source={isFavourite ? is_coll : no_coll} text={text} />
      </Button>
    );
  }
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
  // Type '3' ends here with no control.
  return null;
}

const styles = StyleSheet.create({
  control: { alignSelf: 'stretch', justifyContent: 'center' },
});
