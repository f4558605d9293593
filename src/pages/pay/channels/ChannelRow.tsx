/*
 * Draws one pay channel as a card with icon, label and, where it can be tapped, a state word and
 * an arrow. The helpers turn a channel's sub-type or signed state into the icon and word that
 * callers hand to the row. Whether `onPress` is given decides between a button and a plain row.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { ShadowCard } from '@/components/ShadowCard';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { busChannelOf, isWallet } from './busChannels';

export interface Channel {
  /**
   * 'wallet' is a marker, not a picture: it is drawn as a tinted glyph on a coloured tile.
   */
  icon?: ImageSourcePropType | 'wallet';
  label: string;
  /** Its state, or what a tap does. */
  word?: string;
  /** The word is no call to act. */
  isOpened?: boolean;
  /** Without it the row only tells. */
  onPress?: () => void | Promise<void>;
}

export const signedWord = (isSigned: boolean): string => (isSigned ? '已签约' : '未签约');

/**
 * The wallet is asked about first because the bus channels do not list it. An unknown sub-type
 * gives undefined, and its row has no icon.
 */
export const busIcon = (subType: Numeric): Channel['icon'] =>
  isWallet(subType) ? 'wallet' : busChannelOf(subType)?.icon;

/** One way to pay. All of its card can be tapped. */
export function ChannelRow({ icon, label, word, isOpened, onPress }: Channel) {
  // Shared by both forms of the row, so that they look alike up to the word.
  const name = (
    <>
      <ChannelIcon icon={icon} />
      <Text style={styles.label}>{label}</Text>
    </>
  );
  // The word is drawn inside the button only: a row without `onPress` shows none, even if one is
  // passed. An unopened channel's word and arrow are coloured as a call to act.
  return (
    <ShadowCard cornerRadius={s(8)} elevation={2} opacity={0.04} style={styles.card}>
      {onPress ? (
        <Button label={word ? `${label}，${word}` : label} onPress={onPress} style={styles.row}>
          {name}
          <Text style={[styles.word, !isOpened && styles.call]}>{word}</Text>
          <Image
            source={imgs.mine.right_jt}
            tintColor={isOpened ? undefined : colors.primary}
            style={styles.arrow}
          />
        </Button>
      ) : (
        <View style={styles.row}>{name}</View>
      )}
    </ShadowCard>
  );
}

function ChannelIcon({ icon }: Pick<Channel, 'icon'>) {
  // 'wallet' has to be sorted out before the truth test, or the marker itself would reach `Image`
  // as its source.
  if (icon !== 'wallet') return icon ? <Image source={icon} style={styles.icon} /> : null;
  return (
    <View style={[styles.icon, styles.wallet]}>
      <Image source={imgs.maintab.qianbao} tintColor={colors.surface} style={styles.glyph} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: s(343), alignSelf: 'center' },
  row: { minHeight: s(64), flexDirection: 'row', alignItems: 'center', paddingHorizontal: s(16) },
  icon: { width: s(30), height: s(30), marginRight: s(12) },
  wallet: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(8),
    backgroundColor: colors.primary,
  },
  glyph: { width: s(20), height: s(20) },
  label: { flex: 1, fontSize: s(15) },
  word: { marginHorizontal: s(4), fontSize: s(14) },
  call: { color: '#D53D45' },
  arrow: { width: s(14), height: s(14) },
});
