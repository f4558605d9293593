/*
 * Draws the header in two forms, chosen by whether the sheet is raised. Over the map it has only
 * its round left icon; over the raised sheet it gets a background and a title button that calls
 * back to show the map.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { s } from '@/utils/scaleSize';

import { Button } from '../Button';
import { HIGH } from './sheetDrag';
import { MyHeader } from '../MyHeader';

interface Props {
  /** The sheet covers the map. */
  isRaised: boolean;
  onShowMap: () => void;
}

/** Lies over the map, and over the sheet once that is pulled up. */
export function MapHeader({ isRaised, onShowMap }: Props) {
  // `HIGH` counts from the lower edge of the status bar, so the inset is added to it below: the
  // header then reaches down to where the raised sheet begins.
  const { top } = useSafeAreaInsets();
  if (!isRaised) return <MyHeader leftIconType="circle" style={styles.header} />;
  return (
    <MyHeader
      leftIconType="circle"
      style={[styles.header, styles.raised, { minHeight: top + HIGH }]}
      title={
        <Button
          label="下拉查看地图"
          onPress={onShowMap}
          style={styles.title}
          textStyle={styles.text}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  raised: { backgroundColor: '#f7f7f7' },
  title: { flex: 1, minHeight: s(44), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: s(16), fontWeight: 'bold' },
});
