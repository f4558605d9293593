/*
 * Shows the instructions as one tall picture and asks for consent before an application can start.
 * Screen readers get the words as a label, built once when the module loads. The tick decides what
 * the button at the foot does: without it there is just a message, with it the page gives way to
 * the identity page with type '1'.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { openRichText } from '@/app/richText/openRichText';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { MyHeader } from '@/components/MyHeader';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { TickBox } from '@/components/TickBox';
import { useHeaderGround } from '@/components/useHeaderGround';
import { s } from '@/utils/scaleSize';

import { LargeButton } from '../LargeButton';

import { instructions } from './instructions';

const { title, lead, steps, notesTitle, notes } = instructions;
/**
 * Title and lead lines have no full stop of their own, so they are joined with '。' and given a
 * last one. The steps bring their punctuation and are counted from 1: the first becomes
 * '第1步，同意协议：勾选下方的方框，再点“同意协议并下一步”。'
 */
const spokenInstructions = [
  [title, ...lead].join('。') + '。',
  ...steps.map((step, index) => `第${index + 1}步，${step.title}：${step.lines.join('')}`),
  `${notesTitle}：${notes.join('')}`,
].join('');

const openAgreement = () =>
  openRichText({ name: '敬老乘车隐私协议', module: '敬老乘车码', page: '敬老乘车码使用说明' });

/** How the elderly ride code works, and the consent that an application begins with. */
export function ElderlyProtocolPage() {
  const [checked, setChecked] = useState(false);
  // Both parts must be wired up: scrolling to the ScrollView, ground to the header's style.
  const { ground, scrolling } = useHeaderGround(colors.primary);

  const goOn = () => {
    // The button is not disabled without the tick, so this check is what holds the rider here.
    if (!checked) return toastUtil.message('请阅读并同意《隐私协议》');
    routerHelper.replace({ name: 'ElderlyCardConfirmPage', params: { type: '1' } });
  };

  return (
    <View style={styles.page}>
      <MyHeader
        leftIconType="circle"
        statusBarStyle="light-content"
        style={[styles.header, ground]}
      />
      <ScrollView {...scrolling}>
        <View accessible role="img" aria-label={spokenInstructions}>
          <Image source={imgs.elderly.new_bg} style={styles.picture} />
        </View>
      </ScrollView>
      <View style={styles.foot}>
        <View style={styles.consent}>
          <TickBox large label="我已阅读并同意" checked={checked} onChange={setChecked} />
          <Button
            role="link"
            label="《隐私协议》"
            onPress={openAgreement}
            style={styles.link}
            textStyle={[styles.text, styles.linkText]}
          />
          <Text style={styles.text} aria-hidden>
            ，
          </Text>
          <Text style={styles.text} onPress={() => setChecked(!checked)} suppressHighlighting>
            同时授权获取您的姓名、手机号、身份证号和人脸信息。
          </Text>
        </View>
        <LargeButton title="同意协议并下一步" onPress={goOn} />
      </View>
    </View>
  );
}

/**
 * The header is absolute and takes no room, so the picture begins at the top of the page. Its size
 * is fixed at 375 by 1616 before scaling; a picture of another shape needs new numbers here.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { width: s(375), height: s(1616) },
  foot: { alignItems: 'center', gap: s(12), paddingBottom: s(12) },
  consent: { width: s(327), flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: { minHeight: s(44), justifyContent: 'center' },
  text: { fontSize: s(18), color: colors.secondaryText },
  linkText: { color: colors.primary },
});
