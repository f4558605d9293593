/*
 * Shows an introduction above a list of links and hotlines, with the filing number and app version
 * at the foot. The introduction comes through `useRichText` and goes straight on to
 * `RichTextPart`; the hotlines and the foot come from settings and config. The page keeps no state
 * of its own.
 */
import { StyleSheet, View } from 'react-native';

import { myConfig } from '@/app/config';
import { routerHelper } from '@/app/navigation/routerHelper';
import { RichTextPart } from '@/app/richText/RichTextPart';
import { useRichText } from '@/app/richText/useRichText';
import { settings } from '@/app/settings/settings';
import { ListGroup } from '@/components/ListGroup';
import { ListPage } from '@/components/ListPage';
import { ListRow } from '@/components/ListRow';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { callPhone } from '@/platform/callPhone';
import { s } from '@/utils/scaleSize';

const ABOUT = { name: '关于我们', module: '关于我们', page: '关于我们' };
/**
 * Read once, when the module loads. Each number is both shown in its row and dialled on a press,
 * so the two cannot differ.
 */
const { payment, campaign } = settings.hotlines;

/** Who runs the app, and how to reach them. */
export function AboutUsPage() {
  const instructions = useRichText(ABOUT);
  return (
    <ListPage title="关于我们">
      <View style={styles.about}>
        <RichTextPart of={instructions} maxHeight={TEXT_HEIGHT} />
      </View>
      <ListGroup>
        <ListRow label="相关资质" onPress={() => routerHelper.navigate('AboutUsTwoPage')} />
        <ListRow
          label="有关支付问题请致电"
          value={payment}
          link
          onPress={() => callPhone(payment)}
        />
        <ListRow
          label="活动、线上广告问题请致电"
          value={campaign}
          link
          onPress={() => callPhone(campaign)}
        />
      </ListGroup>
      <View style={styles.footer}>
        <Text style={styles.small}>{settings.icpFiling}</Text>
        <Text style={styles.small}>版本号：{myConfig.appVersion}</Text>
      </View>
    </ListPage>
  );
}

const PADDING = s(12);
/**
 * What the box leaves for text without the padding above and below: at a scale of 1, 200 - 2 * 12
 * = 176. Change it together with the height in `styles.about`.
 */
const TEXT_HEIGHT = s(200) - 2 * PADDING;

const styles = StyleSheet.create({
  /** As high for a short text as for a long one, which scrolls inside. */
  about: {
    height: s(200),
    padding: PADDING,
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  footer: { marginTop: 'auto', alignItems: 'center', gap: s(4), paddingBottom: s(26) },
  small: { fontSize: s(12), color: colors.secondaryText },
});
