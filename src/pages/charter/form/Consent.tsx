/*
 * One line with a checkbox and a link to the riding notice, which opens in a dialog. The parent
 * holds the agreement; only whether the notice is open is kept here. The two are independent: the
 * rider can agree without opening the notice, and closing it agrees to nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { look } from '../parts/look';
import { TextDialog } from '../parts/TextDialog';

import { ridingNotice } from './ridingNotice';

interface Props {
  /**
   * Drives both the picture and the state that a screen reader tells, so the two stay in step.
   */
  hasAgreed: boolean;
  /** It can't be taken back. */
  onAgree: () => void;
}

export function Consent({ hasAgreed, onAgree }: Props) {
  // The dialog is mounted only while this is true, so each opening starts afresh.
  const [isReading, setReading] = useState(false);
  return (
    <View style={styles.line}>
      <Button
        role="checkbox"
        label="已知晓并同意"
        checked={hasAgreed}
        onPress={onAgree}
        style={styles.part}
      >
        <Mark source={hasAgreed ? imgs.dz.success : imgs.dz.circle} width={s(18)} />
        <Text style={look.caption}>已知晓并同意</Text>
      </Button>
      <Button
        role="link"
        label="用车须知"
        onPress={() => setReading(true)}
        style={styles.part}
        textStyle={[look.caption, styles.link]}
      />
      <Text style={look.caption}>中的内容</Text>
      {isReading && (
        <TextDialog
          title="用车须知"
          text={ridingNotice}
          align="left"
          onClose={() => setReading(false)}
        />
      )}
    </View>
  );
}

/**
 * With parts at their least height of `s(44)`, the negative margin leaves the line `s(44) - s(12)`
 * of room in the column.
 */
const styles = StyleSheet.create({
  /** Its room for a thumb reaches into the margin below. */
  line: { flexDirection: 'row', alignItems: 'center', marginBottom: -s(12) },
  part: { minHeight: s(44), flexDirection: 'row', alignItems: 'center', gap: s(6) },
  link: { color: colors.primary, textDecorationLine: 'underline' },
});
