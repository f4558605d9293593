/*
 * Keeps a header at the top of the screen that changes with the sheet. Over the map it has no
 * title and no background of its own; when raised it gains both, and the title is a button back to
 * the map.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { MyHeader } from '@/components/MyHeader';
import { s } from '@/utils/scaleSize';

import { HIGH } from '../sheet/sheetDrag';

interface Props {
  /** The sheet covers the map. */
  isRaised: boolean;
  /**
   * Reached only through the title, so it cannot be called while the map is in view.
   */
  onShowMap: () => void;
}

/** Lies over the map, and over the sheet once that is pulled up. */
export const LineHeader = ({ isRaised, onShowMap }: Props) => (
  <MyHeader
    leftIconType="circle"
    style={[styles.header, isRaised && styles.raised]}
    title={
      isRaised ? (
        <Button
          label="下拉查看地图"
          onPress={onShowMap}
          style={styles.title}
          textStyle={styles.text}
        />
      ) : undefined
    }
  />
);

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  raised: { minHeight: HIGH, backgroundColor: '#f7f7f7' },
  title: { flex: 1, minHeight: s(44), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: s(16), fontWeight: 'bold' },
});
