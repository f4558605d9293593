/*
 * Tells the rider that the account is closed after 7 days and cannot be used until then, and puts
 * further rich text below.
 */
import { Image, StyleSheet, View } from 'react-native';

import { RichTextPart } from '@/app/richText/RichTextPart';
import { useRichText } from '@/app/richText/useRichText';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** What it means to close the account. */
export function CancellationNotice() {
  const instructions = useRichText({ name: '注销须知', module: '设置', page: '注销账号' });
  return (
    <View style={styles.card}>
      <Image source={imgs.mine.unloginavatar} style={styles.avatar} />
      <Text style={styles.text}>
        申请注销后，系统将在<Text style={styles.days}> 7 </Text>
        天后将您的账户注销，在此期间，您将无法继续使用澈港公交APP!
      </Text>
      <RichTextPart of={instructions} />
    </View>
  );
}

/**
 * The number is a `Text` inside a `Text`, so it stays in the line and takes only size, weight and
 * colour from `days`.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: s(16),
    padding: s(20),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  avatar: { width: s(60), height: s(60) },
  text: { fontSize: s(15), lineHeight: s(26) },
  days: { fontSize: s(20), fontWeight: 'bold', color: colors.primary },
});
