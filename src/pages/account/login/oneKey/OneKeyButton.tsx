/*
 * Draws the round quick-login button and starts the carrier login once by itself on mount. The
 * press and the automatic start run the same function from useOneKeyLogin, which also owns the
 * listeners for the result.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { useOneKeyLogin } from './useOneKeyLogin';

/** Login without typing: the carrier knows the phone's number. It starts as soon as it appears, too. */
export function OneKeyButton() {
  const start = useOneKeyLogin();
  const startAtOnce = useEffectEvent(start);
  // The empty list means one start per mount. The hook's own effects are declared earlier, so its
  // listeners are subscribed before this runs.
  useEffect(() => void startAtOnce(), []);

  return (
    <Button label="快速登录" onPress={start} style={styles.area}>
      <View style={styles.circle}>
        <Text style={styles.text}>快</Text>
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: s(44), minHeight: s(44), alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: s(36),
    height: s(36),
    borderRadius: s(18),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  text: { fontSize: s(16), fontWeight: 'bold', color: colors.surface },
});
