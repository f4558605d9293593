/*
 * Shows a text in a titled box; `DialogText` can also be used alone inside another box.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { TitledModal } from './TitledModal';

interface Props {
  /**
   * Null or undefined leaves the text empty, and the box still opens.
   */
  text?: string | null;
  align?: 'center' | 'left';
}

export const DialogText = ({ text, align = 'center' }: Props) => (
  <Text style={[styles.text, { textAlign: align }]}>{text}</Text>
);

/**
 * `text` and `align` pass through together, so centring stays the default here, too.
 */
export const TextDialog = ({
  title,
  onClose,
  ...text
}: Props & { title: string; onClose: () => void }) => (
  <TitledModal title={title} onClose={onClose}>
    <DialogText {...text} />
  </TitledModal>
);

const styles = StyleSheet.create({ text: { fontSize: s(14), lineHeight: s(24) } });
