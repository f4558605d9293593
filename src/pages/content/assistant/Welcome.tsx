/*
 * Shows the greeting at the top of the chat, a fixed text on a panel with the logo over its upper
 * edge.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { looks } from '../looks';

import { PANEL } from './AnswerCard';

export const Welcome = () => (
  <View style={styles.banner}>
    <View style={styles.panel}>
      <Text style={styles.title}>Hello~我是澈港公交（澄屹GPT）</Text>
      <Text style={looks.small}>基于DeepSeek-R1模型</Text>
      <Text style={styles.text}>
        为您贴心推荐个性化的行程路线，随时解答购票、地点等信息，让您畅游无忧
      </Text>
    </View>
    <Mark source={imgs.aiAgent.logo_normal} width={s(80)} style={styles.logo} />
  </View>
);

/**
 * The logo is positioned absolutely and takes no room, so paddings make it: s(44) above the panel
 * and s(46) inside it put the title s(90) below the banner's top. Changing the logo's size means
 * adjusting both.
 */
const styles = StyleSheet.create({
  banner: { alignItems: 'center', paddingTop: s(44) },
  logo: { position: 'absolute', top: 0 },
  panel: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: s(8),
    padding: s(16),
    paddingHorizontal: s(10),
    paddingTop: s(46),
    borderRadius: s(14),
    backgroundColor: PANEL,
  },
  title: { fontSize: s(15), fontWeight: 'bold', textAlign: 'center' },
  text: { fontSize: s(14), lineHeight: s(22), textAlign: 'center' },
});
