/*
 * Asks a question with one button to cancel and one to confirm.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text';
import { CentredDialog, dialogLooks } from '@/pages/points/parts/CentredDialog';
import { looks } from '@/pages/points/parts/looks';
import { WideButton } from '@/pages/points/parts/WideButton';

export interface Deletion {
  question: string;
  /** Closes the dialog when it sees fit. */
  onConfirm: () => Promise<void>;
}

/**
 * Confirming does not call `onClose`, so the caller can keep the question open until the server
 * has answered, or leave it there when the deletion fails.
 */
export const DeleteDialog = ({
  question,
  onConfirm,
  onClose,
}: Deletion & { onClose: () => void }) => (
  <CentredDialog label={question} onClose={onClose} hasWayOut>
    <Text style={dialogLooks.title}>{question}</Text>
    <View style={looks.row}>
      <WideButton title="取消" onPress={onClose} plain fills />
      <WideButton title="确定" onPress={onConfirm} fills />
    </View>
  </CentredDialog>
);
