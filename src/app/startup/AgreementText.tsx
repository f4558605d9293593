import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { agreements } from './agreements';
import { openAgreementArticle } from './openAgreementArticle';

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
