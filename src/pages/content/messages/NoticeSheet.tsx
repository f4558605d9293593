/*
 * Draws one notice as a sheet of paper with a pin, a short excerpt and, where there are pictures,
 * a strip of tiles with an arrow. The HTML is parsed into blocks and these are reduced to plain
 * text, so the excerpt shows no markup. The texts form one button, and the strip is its sibling,
 * not its child, so that a tap on a picture is not a tap on the sheet. The arrow calls the same
 * `onPress` as the texts.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { NewsEntry } from '@/api/universal';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { looks, MINUTE } from '../looks';
import { pictureNames, Pictures } from '../Pictures';
import { plainText } from '../rich/RichBlock';
import { htmlBlocks } from '../rich/htmlBlocks';

/**
 * The article opened from the list uses it too, so a picture has the same size in both places.
 */
export const NOTICE_PICTURE = 69;

/** A sheet pinned to the board. Its pictures are buttons of their own. */
export function NoticeSheet({
  notice,
  onPress,
}: {
  notice: NewsEntry;
  onPress: () => Promise<void>;
}) {
  const { type, title } = notice;
  // The text is kept whole here and cut to five lines only when drawn, so the spoken label
  // contains all of it. A notice without content gives an empty text.
  const text = plainText(htmlBlocks(notice.content ?? ''));
  const time = formatTime(notice.time, MINUTE);
  // An empty list leaves out the strip and keeps the minimum height at s(268). With pictures the
  // sheet is at least s(357) high.
  const names = pictureNames(notice.imageUrl);
  // Empty parts are dropped before joining, so a notice without a type starts with its title and
  // not with a stray comma.
  const spoken = [type, title, time, text].filter(Boolean).join('，');
  // Later children are painted over earlier ones: the paper comes first, behind the texts, and the
  // pin last, on top of the sheet.
  return (
    <View style={styles.card}>
      <View style={[styles.sheet, names.length > 0 && styles.tall]}>
        <View style={StyleSheet.absoluteFill}>
          <Image source={imgs.home.msgnewbg} resizeMode="stretch" style={styles.paper} />
        </View>
        <Button label={spoken} onPress={onPress} style={styles.texts}>
          {!!type && (
            <Text style={styles.type} numberOfLines={1}>
              {type}
            </Text>
          )}
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          <View style={styles.excerpt}>
            <Text style={styles.text} numberOfLines={5}>
              {text}
            </Text>
          </View>
          <Text style={looks.small}>{time}</Text>
        </Button>
        {names.length > 0 && (
          <View style={styles.pictures}>
            <Pictures names={names} size={NOTICE_PICTURE} />
            <Icon
              source={imgs.msg.arrow_right}
              label="查看全文"
              onPress={onPress}
              width={s(14)}
              style={styles.arrow}
            />
          </View>
        )}
      </View>
      <Mark source={imgs.home.pushpin} width={s(28)} height={s(32)} style={styles.pin} />
    </View>
  );
}

/**
 * If the list adds no gap, the margin of -10 and the padding of 12 start a sheet 2 units below the
 * card above. The pin, 32 high, then covers the last 10 units of that card and the first 20 of its
 * own sheet. In the strip, the margin of -12 takes back part of the 28 below the texts and leaves
 * 16.
 */
const styles = StyleSheet.create({
  /** The pin reaches over the sheet above. */
  card: { alignItems: 'center', marginTop: -s(10), paddingTop: s(12) },
  sheet: { width: s(363), minHeight: s(268) },
  tall: { minHeight: s(357) },
  paper: { width: '100%', height: '100%' },
  pin: { position: 'absolute', top: 0 },
  texts: { flexGrow: 1, gap: s(10), padding: s(28) },
  type: {
    alignSelf: 'flex-start',
    maxWidth: s(130),
    paddingHorizontal: s(10),
    paddingVertical: s(3),
    borderRadius: s(4),
    overflow: 'hidden',
    fontSize: s(12),
    color: colors.surface,
    backgroundColor: colors.primary,
  },
  title: { fontSize: s(18), fontWeight: 'bold' },
  excerpt: { flexGrow: 1, minHeight: s(85) },
  text: { fontSize: s(12), lineHeight: s(20), color: colors.secondaryText },
  pictures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: s(8),
    marginTop: -s(12),
    paddingHorizontal: s(28),
    paddingBottom: s(28),
  },
  arrow: { flexGrow: 1, alignItems: 'flex-end' },
});
