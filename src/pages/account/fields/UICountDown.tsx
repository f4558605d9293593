import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';
import { useCountDown } from '@/utils/useCountDown';

export interface CountDownHandle {
  /** The owner calls it when it asks for a code; a tap alone starts nothing. */
  startCountDown(): void;
  cancelCountDown(): void;
}

interface Props {
  ref: Ref<CountDownHandle>;
  /** A button that opens over another one of the same id goes on with its countdown. */
  id: string;
  pressAction: () => void | Promise<void>;
  /** Seconds until the next code can be asked for. */
  count?: number;
  beginText?: string;
  endText?: string;
  changeWithCount?: (secondsLeft: number) => string;
  end?: () => void;
}

/** Asks for a code by text message, and can't be tapped again for a while. */
export function UICountDown({ ref, id, pressAction, count = 60, end, ...texts }: Props) {
  const { beginText = '发送验证码', endText = '重新发送' } = texts;
  const { changeWithCount = (secondsLeft) => `${secondsLeft}s 重新发送` } = texts;
  const { left, startCountDown, cancelCountDown } = useCountDown(id, count, end);
  useImperativeHandle(ref, () => ({ startCountDown, cancelCountDown }));

  const idleText = left === undefined ? beginText : endText;
  return (
    <Button
      label={left ? changeWithCount(left) : idleText}
      onPress={pressAction}
      disabled={!!left}
      style={styles.button}
      textStyle={[styles.title, !!left && styles.waiting]}
    />
  );
}

const styles = StyleSheet.create({
  button: { minHeight: s(44), paddingHorizontal: s(14), justifyContent: 'center' },
  title: { fontSize: s(15), color: colors.primary },
  waiting: { color: colors.secondaryText },
});
