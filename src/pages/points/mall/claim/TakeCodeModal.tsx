/*
 * Shows a prize's pick-up code as a QR code, with the prize's name and, where there are any, its
 * notes. It keeps no state and shows for as long as it is mounted; the dialog's own way out and
 * the button both end in the same `onClose`.
 */
import { StyleSheet, View } from 'react-native';

import type { OfflineTakeCode } from '@/api/missionRecords';
import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { CentredDialog, dialogLooks } from '../../parts/CentredDialog';
import { WideButton } from '../../parts/WideButton';

/** The code for which goods are handed over at a counter. */
export const TakeCodeModal = ({
  code,
  onClose,
}: {
  code: OfflineTakeCode;
  onClose: () => void;
}) => (
  <CentredDialog label={`${code.prizeName ?? ''}领取码`} onClose={onClose} hasWayOut>
    <View style={styles.code}>
      <QrCode text={code.takeRelTypeName} size={s(200)} />
    </View>
    <Text style={dialogLooks.title}>{code.prizeName}</Text>
    {!!code.prizeNotes && <Text style={dialogLooks.note}>{code.prizeNotes}</Text>}
    <WideButton title="好的" onPress={onClose} />
  </CentredDialog>
);

const styles = StyleSheet.create({ code: { alignItems: 'center' } });
