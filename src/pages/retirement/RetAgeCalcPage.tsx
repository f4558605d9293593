/*
 * Lets the rider enter a birth month and a person type and shows what the server answers about
 * retirement. The page holds both inputs and the last result; a query passes the inputs to
 * getRetireTime, which also checks that they are filled in. The answer stays one comma-separated
 * string in state and is cut into labelled facts for display and for the spoken announcement
 * alike.
 */
import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, ScrollView, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { Facts } from '@/components/Facts';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { ArtHeader } from './ArtHeader';
import { BirthField, TypeField } from './Fields';
import { getRetireTime } from './getRetireTime';
import type { PersonType } from './personTypes';

/**
 * In the order of the parts in the server's answer; factsOf pairs them by position.
 */
const resultLabels = ['您的改革后法定退休年龄为', '您的改革后退休时间为', '您的延迟月数为'];

/**
 * Yields three facts whatever the answer holds: "x,y" gives x, y and an empty third value, while a
 * fourth part would be dropped.
 */
const factsOf = (result: string) =>
  resultLabels.map((label, at) => ({
    label,
    value: result.split(',')[at] ?? '',
    colour: colors.primary,
  }));

export function RetAgeCalcPage() {
  const [birth, setBirth] = useState('');
  const [type, setType] = useState<PersonType>();
  // A record, so that the same answer once more comes into view, too.
  const [result, setResult] = useState<{ text: string }>();
  const screen = useScreenLife();
  const page = useRef<ScrollView>(null);

  // Runs for each new result object, not for a changed text, so a repeated answer is announced and
  // scrolled to again.
  useEffect(() => {
    // Covers both no result yet and an empty answer; in either case the result box is not
    // rendered.
    if (!result?.text) return;
    const spoken = factsOf(result.text).map(({ label, value }) => label + value);
    AccessibilityInfo.announceForAccessibility(spoken.join('，'));
    // Scrolling waits for the next frame, to give the result box time to be laid out at the end of
    // the page. The cleanup drops a pending scroll when the result changes or the page goes away.
    const frame = requestAnimationFrame(() => page.current?.scrollToEnd());
    return () => cancelAnimationFrame(frame);
  }, [result]);

  const query = async () => {
    const text = await screen.whileOpen(getRetireTime(birth, type));
    // `undefined` means a missing input or a failed query and leaves the old result on view. An
    // empty string is stored, and so takes the old result away.
    if (text !== undefined) setResult({ text });
  };
  const reset = () => {
    setBirth('');
    setType(undefined);
    setResult(undefined);
  };

  return (
    <View style={styles.page}>
      <ArtHeader title="法定退休年龄计算器" lettering={imgs.retAgeCalc.title} />
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <BirthField value={birth} onChange={setBirth} />
        <TypeField value={type} onChange={setType} />
        <View style={styles.buttons}>
          <UIButton title="重置" plain onPress={reset} containerStyle={styles.button} />
          <UIButton title="查询" onPress={query} containerStyle={styles.button} />
        </View>
        <Explanation />
        {!!result?.text && (
          <View style={styles.result} role="status">
            <Text style={styles.resultTitle} role="heading">
              计算结果
            </Text>
            <Facts facts={factsOf(result.text)} />
          </View>
        )}
      </ScrollView>
    </View>
  );
}

const openTables = () => routerHelper.navigate('RetAgeCalcPageDetail');

const Explanation = () => (
  <>
    <Text style={styles.explanation}>说明:</Text>
    <Text style={styles.explanation}>
      按照
      <Text style={styles.statute}>《关于实施渐进式延迟法定退休年龄的决定》</Text>
      <Text role="link" onPress={openTables} style={styles.link}>
        附表对照关系
      </Text>
      ，您通过法定退休年龄计算器，选择出生年月、性别及人员类型，即可计算出对应的改革后法定退休年龄、改革后退休时间、延迟月数。
    </Text>
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: s(16), paddingBottom: s(20) },
  buttons: { flexDirection: 'row', gap: s(12), marginVertical: s(20) },
  button: { flex: 1, height: s(46) },
  explanation: { fontSize: s(13), lineHeight: s(24), color: colors.secondaryText },
  statute: { fontWeight: 'bold', color: colors.text },
  link: { color: colors.primary, textDecorationLine: 'underline' },
  result: { marginTop: s(16), borderRadius: s(12), backgroundColor: '#FDF1F1' },
  resultTitle: { paddingTop: s(14), fontSize: s(16), fontWeight: 'bold', textAlign: 'center' },
});
