import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { TitledModal } from './TitledModal';

interface Props {
  title: string;
  text?: string | null;
  align?: 'center' | 'left';
  onClose: () => void;
}

export const TextDialog = ({ title, text, align = 'center', onClose }: Props) => (
  <TitledModal title={title} onClose={onClose}>
    <Text style={[styles.text, { textAlign: align }]}>{text}</Text>
  </TitledModal>
);

const styles = StyleSheet.create({ text: { fontSize: s(14), lineHeight: s(24) } });
