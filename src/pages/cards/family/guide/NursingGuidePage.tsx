/*
 * Introduces the family card with a carousel, a line about its users and hints on linking, above a
 * footer button that starts the linking. Adverts and hints load independently. The adverts are an
 * extra: the page begins with an empty list and simply has no carousel until some are there. The
 * hints go through Loaded, which hands them to Guide, and Guide splits the one list by type into
 * text and pictures.
 */
import { StyleSheet, View } from 'react-native';

import { rowsOf } from '@/api/answers';
import { queryHomeInstruction } from '@/api/card';
import type { FamilyCardHint } from '@/api/familyCard';
import { sameCode } from '@/api/numeric';
import { getAdvert } from '@/api/universal';
import { imgs } from '@/assets/imgs';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useExtra } from '@/components/loaded/useExtra';
import { useLoad } from '@/components/loaded/useLoad';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { markup } from '@/utils/markup';
import { s } from '@/utils/scaleSize';

import { LinkCardButton } from '../LinkCardButton';

import { GuideCarousel } from './GuideCarousel';

/**
 * The types of a hint. The content of the first is text shown under its name; that of the second
 * is the address of a picture.
 */
const [TEXT, PICTURE] = [1, 2];

/**
 * Both loaders stand outside the component, so the hooks are given the same function on every
 * render.
 */
const loadAdverts = () => rowsOf(getAdvert({ isShow: 1, showPlace: 8 }));
const loadHints = () => rowsOf(queryHomeInstruction());

/**
 * The maximum width shrinks a picture wider than the page and leaves a narrower one at its own
 * size. The empty alt marks it as decoration for screen readers.
 */
const pictureOf = (address: string) =>
  markup`<p><img src="${address}" alt="" style="max-width: 100%"></p>`.html;

/** What the family card is, and how a card is linked. */
export function NursingGuidePage() {
  // GuideCarousel needs at least one advert, so the length is checked before it is drawn.
  const [adverts] = useExtra(loadAdverts, []);
  const hints = useLoad(loadHints);
  return (
    <ListPage title="家庭卡" footer={<LinkCardButton />}>
      {adverts.length > 0 && <GuideCarousel adverts={adverts} />}
      <View style={styles.users}>
        <Mark source={imgs.nursingMode.left_line} width={s(36)} height={s(6)} />
        <Text style={[styles.text, styles.centred]}>
          超过<Text style={styles.figure}>1.12</Text>亿用户在使用家庭卡
        </Text>
        <Mark source={imgs.nursingMode.right_line} width={s(36)} height={s(6)} />
      </View>
      <Loaded of={hints} small>
        {(guide) => <Guide hints={guide} />}
      </Loaded>
    </ListPage>
  );
}

function Guide({ hints }: { hints: FamilyCardHint[] }) {
  // Keeps the server's order within a type. A hint of a type other than the two above is not
  // shown.
  const ofType = (wanted: number) => hints.filter(({ type }) => sameCode(type, wanted));
  return (
    <View style={styles.card}>
      <Heading text="关联公交卡使用攻略" />
      <View style={styles.box}>
        {ofType(TEXT).map(({ name, content }, index) => (
          <View key={index} accessible style={styles.hint}>
            <View style={styles.line}>
              <View style={styles.dot} />
              <Text style={styles.name}>{name}</Text>
            </View>
            <Text style={styles.text}>{content}</Text>
          </View>
        ))}
      </View>
      <Heading text="如何关联公交卡" />
      {ofType(PICTURE).map(({ content }, index) => (
        <WebViewHtmlView key={index} content={pictureOf(content)} keepsPictures />
      ))}
    </View>
  );
}

/**
 * The angle brackets are ornament, and the label gives screen readers the bare text.
 */
const Heading = ({ text }: { text: string }) => (
  <Text role="heading" aria-label={text} style={styles.heading}>{`< ${text} >`}</Text>
);

/**
 * React Native does not shrink items by default: without flexShrink a long line would push the
 * marks beside it out of the row instead of wrapping.
 */
const styles = StyleSheet.create({
  users: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: s(6) },
  text: { flexShrink: 1, fontSize: s(16) },
  centred: { textAlign: 'center' },
  figure: { fontWeight: 'bold', color: colors.primary },
  card: { gap: s(14), padding: s(16), borderRadius: s(12), backgroundColor: colors.surface },
  heading: { fontSize: s(18), fontWeight: 'bold', textAlign: 'center' },
  box: { gap: s(14), padding: s(14), borderRadius: s(8), backgroundColor: '#FDF4F4' },
  hint: { gap: s(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
  dot: { width: s(6), height: s(6), borderRadius: s(3), backgroundColor: colors.primary },
  name: { flex: 1, fontSize: s(14), color: colors.secondaryText },
});
