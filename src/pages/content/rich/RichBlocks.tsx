/*
 * Draws parsed paragraphs as native text: a row for each block, its marker beside it, and one
 * nested Text for each span. Looks and places come ready from the parsers, so they are only mapped
 * to styles here, and a tapped link goes to openOrTell.
 */
import { StyleSheet, View } from 'react-native';

import { openOrTell } from '@/app/openOrTell';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { RichBlock, RichSpan } from './RichBlock';

export const LINK_COLOUR = '#015e92';

/**
 * The step of one list level. A block with a marker starts one step less deep, so that the marker
 * hangs before the text: at depth 2 the marker starts at one step, and a later paragraph of the
 * same item, which has no marker, at two.
 */
const INDENT = s(14);

/** Formatted text in the app's own type, which grows with the font setting. */
export const RichBlocks = ({
  blocks,
  color = colors.text,
}: {
  blocks: RichBlock[];
  color?: string;
}) => (
  <View style={styles.blocks}>
    {blocks.map(({ spans, marker, depth = 0, isHeading, isQuote }, index) => (
      <View
        key={index}
        style={[
          styles.block,
          isQuote && styles.quote,
          { marginLeft: INDENT * (marker ? depth - 1 : depth) },
        ]}
      >
        {!!marker && <Text style={[styles.text, styles.marker, { color }]}>{marker}</Text>}
        <Text style={[styles.text, { color }, isHeading && styles.heading]}>
          {spans.map((span, at) => (
            <SpanText key={at} {...span} />
          ))}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Later styles win, so the link colour must stay last to replace the colour inherited from the
 * paragraph. Underline and struck set the same property, and struck wins.
 */
const SpanText = ({ text, link, ...look }: RichSpan) => (
  <Text
    role={link ? 'link' : undefined}
    onPress={link ? () => void openOrTell(link) : undefined}
    style={[
      look.bold && styles.bold,
      look.italic && styles.italic,
      look.code && styles.code,
      (look.underline || !!link) && styles.underline,
      look.struck && styles.struck,
      !!link && styles.link,
    ]}
  >
    {text}
  </Text>
);

const styles = StyleSheet.create({
  blocks: { gap: s(6) },
  block: { flexDirection: 'row', gap: s(4) },
  quote: { paddingLeft: s(8), borderLeftWidth: s(3), borderLeftColor: colors.placeholder },
  text: { flexShrink: 1, fontSize: s(14), lineHeight: s(22) },
  marker: { flexShrink: 0, minWidth: s(10) },
  heading: { fontSize: s(16), fontWeight: 'bold' },
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  code: { backgroundColor: colors.line },
  underline: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  link: { color: LINK_COLOUR },
});
