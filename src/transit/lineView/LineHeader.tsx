/*
 * Draws the head of a line's screen: number and badge, the buttons, the two ends, and a row with
 * hours and fare. It keeps no state: the screen passes in what is known and gets each tap back
 * through a callback. As the number comes apart from `line`, the heading can stand before the line
 * has loaded.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import type { LineDetail } from '@/api/lineRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import type { LineBadge } from '@/components/getLineState';
import { LineTag } from '@/components/LineTag';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { LineEnds } from '../lines/LineEnds';
import { lineName } from '../lines/lineName';

interface Props {
  /** The line's number, which is known before the rest. */
  number?: string | null;
  /**
   * Until it is there, the info row shows only its link, which can be tapped already.
   */
  line?: LineDetail;
  badge?: LineBadge | null;
  /**
   * Chooses the picture and the words together. A tap does not change it here; the button turns
   * when the screen passes the new value.
   */
  isFavourite: boolean;
  /** What a blind rider hears in place of the names of the ends. */
  spokenEnds?: string;
  onToggleFavourite: () => void | Promise<void>;
  onReverse: () => void | Promise<void>;
  /** Without it there is no such button. */
  onRemind?: () => void | Promise<void>;
  onOpenInfo: () => void | Promise<void>;
}

/** Which line it is, where and when it goes, and what the rider can do with it. */
export function LineHeader({ number, line, badge, isFavourite, spokenEnds, ...on }: Props) {
  // `on` holds all props not named in the signature, so a new prop that is no callback should be
  // named there. A number of more than five characters gets the smaller type: `12` is drawn at 32,
  // `123456` at 24. An empty number draws no heading.
  const { routedetail } = imgs;
  return (
    <View style={styles.box}>
      <Image source={routedetail.mohu} style={styles.ground} resizeMode="stretch" />
      <View style={styles.top}>
        <View style={styles.title}>
          {!!number && (
            <Text style={[styles.number, number.length > 5 && styles.longNumber]} role="heading">
              {lineName(number)}
            </Text>
          )}
          <LineTag state={badge} />
        </View>
        <Action
          picture={isFavourite ? routedetail.shoucang2 : routedetail.shoucang}
          label={isFavourite ? '已收藏' : '收藏'}
          onPress={on.onToggleFavourite}
        />
        <Action picture={routedetail.huanwei} label="换向" onPress={on.onReverse} />
        {on.onRemind && <Action picture={routedetail.tip} label="提醒" onPress={on.onRemind} />}
      </View>
      <LineEnds line={line} spoken={spokenEnds} />
      <Info line={line} onPress={on.onOpenInfo} />
    </View>
  );
}

interface ActionProps {
  picture: ImageSourcePropType;
  label: string;
  onPress: () => void | Promise<void>;
}

/**
 * The caption is also the spoken label, so 收藏 and 已收藏 differ for riders who can't see the picture.
 */
const Action = ({ picture, label, onPress }: ActionProps) => (
  <Button label={label} onPress={onPress} style={styles.action}>
    <Image source={picture} style={styles.picture} />
    <Text style={styles.caption}>{label}</Text>
  </Button>
);

const INFO = '线路信息';

/**
 * The whole row is one button, and its label holds the facts as well as the link's words. A line
 * from 06:00 to 22:00 for 2 reads "首 06:00 末 22:00 · 票价：2元，线路信息".
 */
function Info({ line, onPress }: { line?: LineDetail; onPress: () => void | Promise<void> }) {
  // Needs both times; with one missing, neither is shown.
  const hours = line?.lineStart && line.lineEnd && `首 ${line.lineStart} 末 ${line.lineEnd}`;
  // Compared with null, so that a price of 0 still shows as 0元.
  const fare = line?.price != null && `票价：${line.price}元`;
  // Dropping what is missing before joining leaves no stray dot when only one fact is known.
  const facts = [hours, fare].filter(Boolean).join(' · ');
  return (
    <Button label={[facts, INFO].filter(Boolean).join('，')} onPress={onPress} style={styles.info}>
      {!!facts && <Text style={styles.facts}>{facts}</Text>}
      <View style={styles.more}>
        <Image source={imgs.routedetail.word} style={styles.word} />
        <Text style={styles.link}>{INFO}</Text>
      </View>
    </Button>
  );
}

/**
 * `ground` is laid out absolutely and drawn first, so it fills the box behind the rest. `title`
 * takes the width that the buttons leave. `flexWrap` moves the link to a second row when the facts
 * are long.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: s(16), paddingTop: s(16) },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, width: '100%', height: '100%' },
  top: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: s(6) },
  number: { flexShrink: 1, fontSize: s(32), fontWeight: 'bold', color: colors.primary },
  longNumber: { fontSize: s(24) },
  action: { width: s(50), minHeight: s(50), alignItems: 'center', justifyContent: 'center' },
  picture: { width: s(24), height: s(24) },
  caption: { fontSize: s(12) },
  info: {
    minHeight: s(44),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: s(4),
    paddingVertical: s(6),
  },
  more: { flexDirection: 'row', alignItems: 'center', gap: s(4) },
  facts: { marginRight: s(4), fontSize: s(13), color: colors.secondaryText },
  word: { width: s(14), height: s(14) },
  link: { fontSize: s(13), color: colors.primary },
});
