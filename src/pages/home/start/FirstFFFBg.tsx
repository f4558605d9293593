import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { eventBus } from '@/app/eventBus';
import { imgs } from '@/assets/imgs';
import { s } from '@/utils/scaleSize';

/** The still start picture, while start-up decides where to go. */
export function FirstFFFBg() {
  const opened = useRef(false);

  // A rider who swipes back from an agreement must meet the gate again, not a dead picture.
  useFocusEffect(
    useCallback(() => {
      if (opened.current) eventBus.emit('goBackAgree');
      opened.current = true;
    }, []),
  );

  return (
    <View style={styles.page}>
      <Image source={imgs.common.qdy} style={styles.picture} resizeMode="contain" aria-hidden />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#f0eced' },
  picture: { width: s(375), height: s(667) },
});
