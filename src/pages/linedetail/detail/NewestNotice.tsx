/*
 * Puts a line's notice on a tappable card that begins cut to one row; a tap flips a local flag,
 * which lifts the limit and turns the arrow.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { card } from '@/transit/lineView/card';
import { s } from '@/utils/scaleSize';

/** The line's newest notice; a tap shows all of it. */
export function NewestNotice({ text }: { text: string }) {
  const [showALLMsg, setShowALLMsg] = useState(false);
  // Stands after the hook, because React needs the same hooks at every render. The flag outlives a
  // change of text: a card left open shows the next notice in full.
  if (!text) return null;
  return (
    <Button label={text} onPress={() => setShowALLMsg(!showALLMsg)} style={[card, styles.notice]}>
      <Image source={imgs.home.notice} style={styles.icon} />
      <Text style={styles.text} numberOfLines={showALLMsg ? undefined : 1}>
        {text}
      </Text>
      <Image source={showALLMsg ? imgs.home.up : imgs.home.down} style={styles.arrow} />
    </Button>
  );
}

const styles = StyleSheet.create({
  notice: { minHeight: s(44), flexDirection: 'row', alignItems: 'center', gap: s(8) },
  icon: { width: s(18), height: s(18) },
  text: { flex: 1, fontSize: s(13), lineHeight: s(20) },
  arrow: { width: s(12), height: s(12) },
});
