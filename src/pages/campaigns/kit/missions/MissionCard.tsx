import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { SquarePicture, type PictureSource } from '../looks/SquarePicture';
import { CampaignPill, type CampaignPillProps } from '../looks/CampaignPill';
import { useTheme } from '../looks/Themed';

interface Props {
  name: string;
  picture?: PictureSource;
  isLit: boolean;
  /** A tap on a place that is lit. */
  onPressLit?: () => void;
  /** Its light button, or what there is to say of its prize. */
  control?: CampaignPillProps;
  tag?: string;
  /** It has a row to itself: picture, name and control stand side by side. */
  isWide?: boolean;
  /** Stands below them. */
  children?: ReactNode;
}

/** One place of a campaign. */
export function MissionCard(props: Props) {
  const { name, isLit, onPressLit, control, tag, isWide, children } = props;
  const { accent, pale, glow } = useTheme();
  const spoken = isLit ? `${name}，已点亮` : name;
  const layout = isWide ? styles.row : styles.stack;
  const place = (
    <>
      <SquarePicture picture={props.picture} size={s(76)} />
      <Text style={[styles.name, isWide && styles.wideName, isLit && { color: accent }]}>
        {name}
      </Text>
    </>
  );
  return (
    <View style={[styles.card, isLit && { backgroundColor: pale, borderColor: glow }]}>
      <View style={[layout, styles.fill, isWide && !!tag && styles.belowTag]}>
        {isLit && onPressLit ? (
          <Button label={spoken} onPress={onPressLit} style={[layout, styles.fill]}>
            {place}
          </Button>
        ) : (
          <View role="img" aria-label={spoken} accessible style={[layout, styles.fill]}>
            {place}
          </View>
        )}
        {control && <CampaignPill {...control} />}
      </View>
      {children}
      {!!tag && <Text style={[styles.tag, { backgroundColor: accent }]}>{tag}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: s(4),
    padding: s(8),
    borderWidth: s(1),
    borderColor: colors.line,
    borderRadius: s(12),
    overflow: 'hidden',
  },
  fill: { flexGrow: 1, flexShrink: 1 },
  /** From the top: the pictures of a row stand in one line, whatever is below them. */
  stack: { alignItems: 'center', gap: s(6) },
  row: { flexDirection: 'row', alignItems: 'center', gap: s(12) },
  /** There its control stands at the same side. */
  belowTag: { marginTop: s(14) },
  name: { flexShrink: 1, fontSize: s(13), fontWeight: '500', textAlign: 'center' },
  wideName: { fontSize: s(16), fontWeight: 'bold', textAlign: 'left' },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: s(4),
    paddingVertical: s(1),
    borderBottomLeftRadius: s(10),
    fontSize: s(10),
    color: colors.surface,
  },
});
