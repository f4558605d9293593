import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PrizeFrame, type PrizeFrameProps } from '@/components/PrizeFrame';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CampaignPill } from '../looks/CampaignPill';
import { Themed, useTheme } from '../looks/Themed';

/** How a dialog can be left. The back key always closes it. */
export interface DialogWays {
  onClose: () => void;
  closeMark?: boolean;
  /** The label of the button below the card that closes it; null for none. */
  closeButton?: string | null;
  backdropCloses?: boolean;
}

type Props = DialogWays & PrizeFrameProps;

/** A card in the middle of the dimmed screen. Mount it only while it is to show. */
export function CampaignDialog({ closeButton = '好的', children, ...frame }: Props) {
  // An overlay is drawn outside of the page, and of what the page provides.
  const theme = useTheme();
  return (
    <PrizeFrame {...frame}>
      <Themed value={theme}>
        <View style={styles.card}>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content} bounces={false}>
            {children}
          </ScrollView>
        </View>
        {closeButton !== null && (
          <View style={styles.foot}>
            <CampaignPill label={closeButton} size="large" onPress={frame.onClose} />
          </View>
        )}
      </Themed>
    </PrizeFrame>
  );
}

export function DialogTitle({ children }: { children: ReactNode }) {
  const { accent } = useTheme();
  return <Text style={[styles.title, { color: accent }]}>{children}</Text>;
}

export const DialogText = ({ children, small }: { children?: ReactNode; small?: boolean }) =>
  !!children && <Text style={small ? styles.note : styles.text}>{children}</Text>;

const styles = StyleSheet.create({
  /** Around what scrolls: a browser would cut square corners from a long text. */
  card: {
    flexShrink: 1,
    borderRadius: s(18),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  scroll: { flexGrow: 0 },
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
