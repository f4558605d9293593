import { StyleSheet } from 'react-native';

import type { RichTextKey } from '@/api/universal';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { eventBus } from '../eventBus';
import { routerHelper } from '../navigation/routerHelper';
import { openRichText } from '../richText/openRichText';

import { gateDialog } from './gateDialog';

/** Every return to these passes the gates. */
const GATED = ['FirstFFFBg', 'MainTabPage'];

/** A return to the app brings the dialog over any screen, and so must the end of the reading. */
function checkAgainAfterReading(): void {
  const watch = eventBus.addListener('stackChanged', () => {
    const stack = routerHelper.stack();
    if (stack.includes('ArticleDetailPage')) return;
    watch.remove();
    if (!GATED.includes(stack.at(-1) ?? '')) eventBus.emit('goBackAgreeTwo');
  });
}

/** The article takes the gate dialog's place; coming back from it shows the dialog again. */
const openAgreementArticle = (article: RichTextKey): void =>
  void openRichText(article, () => {
    gateDialog.close();
    checkAgainAfterReading();
  });

interface Agreement {
  link: string;
  article: RichTextKey;
}

/** The agreements by the number that the server gives them. */
const agreements: Record<number, Agreement> = {
  1: {
    link: '《服务协议》',
    article: { name: '用户协议', module: '设置', page: '用户协议' },
  },
  2: {
    link: '《隐私协议》',
    article: { name: '隐私政策', module: '设置', page: '用户协议' },
  },
  3: {
    link: '《未成年隐私协议》',
    article: { name: '未成年隐私协议', module: '设置', page: '未成年隐私协议' },
  },
};

export interface AgreementTextProps {
  intro: string;
  /** Leads over to the links. */
  invitation: string;
  types: number[];
  /** What stands between one link and the next. */
  between?: string[];
}

/** Says what the rider agrees to, with a link to each agreement. */
export function AgreementText(props: AgreementTextProps) {
  const { intro, invitation, types, between = [] } = props;
  const known = types.flatMap((type) => agreements[type] ?? []);
  return (
    <>
      <Text style={styles.text}>{intro}</Text>
      <Text style={styles.text}>
        {invitation}
        {known.map(({ link, article }, index) => (
          <Text key={link} style={styles.text}>
            {index > 0 && between[index - 1]}
            <Text style={styles.link} role="link" onPress={() => openAgreementArticle(article)}>
              {link}
            </Text>
          </Text>
        ))}
        了解详细信息。
      </Text>
      <Text style={styles.text}>如果您同意，请点击“同意”开始接受我们的服务。</Text>
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: s(13), lineHeight: s(21) },
  link: { fontSize: s(13), color: colors.link },
});
