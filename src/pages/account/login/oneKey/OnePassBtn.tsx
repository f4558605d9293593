/*
 * Draws the quick-login button for callers that bring their own step to run after the login.
 * OneKeyLoginPageHook supplies the start function and listens for the carrier's token; the
 * callback given here goes to it.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { OneKeyLoginPageHook } from './OneKeyLoginPageHook';

interface Props {
  /** Runs after the login. With it the button starts by itself when it appears. */
  successCallBack?: () => void | Promise<void>;
}

/** Login without typing: the carrier knows the phone's number. */
export function OnePassBtn({ successCallBack }: Props) {
  const [start] = OneKeyLoginPageHook({ successCallBack });
  // The ref keeps the first render's choice: a callback that arrives later doesn't cause an
  // automatic start, though the press still works.
  const startAtOnce = useRef(successCallBack ? start : undefined);
  // Runs once, after the hook's own effects have subscribed its listeners.
  useEffect(() => void startAtOnce.current?.(), []);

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
