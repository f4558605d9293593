import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Dimmed } from '@/components/overlay/Dimmed';
import { Overlay } from '@/components/overlay/Overlay';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { Unspoken } from '@/components/Unspoken';
import { s } from '@/utils/scaleSize';

import { Pill } from '../looks/Pill';
import { Themed, useTheme } from '../looks/Themed';

/** How a dialog can be left. The back key always closes it. */
export interface DialogWays {
  onClose: () => void;
  closeMark?: boolean;
  /** The label of the button below the card that closes it; null for none. */
  closeButton?: string | null;
  backdropCloses?: boolean;
}

interface Props extends DialogWays {
  /** What a blind rider hears when it opens. */
  label: string;
  /** Of the card, in design units. */
  width?: number;
  children: ReactNode;
}

/** A card in the middle of the dimmed screen. Mount it only while it is to show. */
export function CampaignDialog(props: Props) {
  const { label, onClose, closeMark = true, closeButton = '好的', width = 300 } = props;
  // An overlay is drawn outside of the page, and of what the page provides.
  const theme = useTheme();
  return (
    <Overlay label={label} onRequestClose={onClose}>
      <Themed value={theme}>
        <Dimmed deep>
          {props.backdropCloses && (
            <Unspoken style={StyleSheet.absoluteFill}>
              <Button label="关闭" onPress={onClose} style={StyleSheet.absoluteFill}>
                <></>
              </Button>
            </Unspoken>
          )}
          <View style={[styles.column, { width: s(width) }]} pointerEvents="box-none">
            {closeMark && (
              <Icon
                source={imgs.eighthBridges.close_icon}
                label="关闭"
                onPress={onClose}
                width={s(28)}
                style={styles.close}
              />
            )}
            <ScrollView style={styles.card} contentContainerStyle={styles.content} bounces={false}>
              {props.children}
            </ScrollView>
            {closeButton !== null && (
              <View style={styles.foot}>
                <Pill label={closeButton} size="large" onPress={onClose} />
              </View>
            )}
          </View>
        </Dimmed>
      </Themed>
    </Overlay>
  );
}

export function DialogTitle({ children }: { children: ReactNode }) {
  const { accent } = useTheme();
  return <Text style={[styles.title, { color: accent }]}>{children}</Text>;
}

export const DialogText = ({ children, small }: { children?: ReactNode; small?: boolean }) =>
  !!children && <Text style={small ? styles.note : styles.text}>{children}</Text>;

const styles = StyleSheet.create({
  column: { maxWidth: '100%', maxHeight: '94%' },
  close: { alignSelf: 'flex-end' },
  card: { flexGrow: 0, borderRadius: s(18), backgroundColor: colors.surface },
  content: { alignItems: 'center', gap: s(10), padding: s(20) },
  /** A white rim sets the button off from the page's own. */
  foot: {
    alignSelf: 'center',
    marginTop: s(14),
    padding: s(2),
    borderRadius: s(28),
    backgroundColor: colors.surface,
  },
  title: { fontSize: s(18), fontWeight: 'bold', textAlign: 'center' },
  text: { fontSize: s(15), textAlign: 'center' },
  note: { fontSize: s(13), textAlign: 'center', color: colors.secondaryText },
});
