import { StyleSheet } from 'react-native';

import { RnModal } from '@/components/RnModal';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

interface Props {
  /** It is read out as the box opens: another text needs another box. */
  text: string;
  /** Milliseconds; without them it stays. */
  clostTime?: number;
  fontSize?: number;
  onClose: () => void;
}

/** One line in large print, in the middle of the screen. */
export const PromptBox = ({ text, clostTime, fontSize = s(20), onClose }: Props) => (
  <RnModal visible label={text} clostTime={clostTime} onRequestClose={onClose}>
    <Text style={[styles.text, { fontSize }]}>{text}</Text>
  </RnModal>
);

const styles = StyleSheet.create({
  text: { paddingHorizontal: s(16), paddingVertical: s(32), textAlign: 'center' },
});
