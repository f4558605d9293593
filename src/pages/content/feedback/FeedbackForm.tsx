/*
 * Draws the form for one feedback and keeps no state of its own. What the rider enters is written
 * to the `Draft`, and `useObserved` reads it back for the controlled fields, so the entries
 * survive when the tab is left and the form is unmounted. Sending is the caller's task through
 * `onSubmit`, and the check for a missing type or advice is made in `Draft.submit`, not here.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import type { FeedbackType } from '@/api/universal';
import { RichTextPart } from '@/app/richText/RichTextPart';
import { imgs } from '@/assets/imgs';
import { Chips } from '@/components/Chips';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/loaded/Loaded';
import type { Load } from '@/components/loaded/useLoad';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { UIButton } from '@/components/UIButton';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { looks, MINUTE } from '../looks';
import { Pictures } from '../Pictures';

import type { Draft } from './Draft';
import { PHOTO, sheet, SheetBody } from './SheetBody';

interface Props {
  draft: Draft;
  /**
   * Only the chips depend on it. The other fields stand outside `Loaded` and can be filled in
   * before the types have come.
   */
  types: Load<FeedbackType[]>;
  instructions: Load<string>;
  onSubmit: () => Promise<void>;
}

/**
 * The whole type travels with its label, so `onChoose` can put it into the draft without looking
 * it up. Each call builds a new object: the chosen one is never the same reference as its twin in
 * `choices`, so the two cannot be matched by identity.
 */
const choiceOf = (type: FeedbackType) => ({ label: type.feedBackName, type });

export function FeedbackForm({ draft, types, instructions, onSubmit }: Props) {
  // `type` is undefined until a chip is chosen, and again once a feedback was taken, as
  // `Draft.begin` blanks the fields. `chosen` is then undefined too, and no chip is marked.
  const { type, advice, phone, filesUrl } = useObserved(draft);
  return (
    <SheetBody>
      <Text style={looks.headline}>选择反馈类型</Text>
      <Loaded of={types} small none={null}>
        {(all) => (
          <Chips
            filled
            name="反馈类型"
            choices={all.map(choiceOf)}
            chosen={type && choiceOf(type)}
            onChoose={(choice) => draft.set({ type: choice.type })}
          />
        )}
      </Loaded>
      <View style={sheet.box}>
        <TextField
          label="请输入您的宝贵建议（255字符以内）"
          multiline
          value={advice}
          onChangeText={(text) => draft.set({ advice: text })}
          style={styles.advice}
        />
        <View style={sheet.photos}>
          <Pictures names={filesUrl} size={PHOTO} />
          <Icon
            source={imgs.mine.upload_img}
            label="添加图片"
            onPress={() => draft.addPhoto()}
            width={s(PHOTO)}
          />
        </View>
        <Text style={[looks.small, styles.time]}>{dayjs().format(MINUTE)}</Text>
      </View>
      <View style={[sheet.box, styles.contact]}>
        <Text style={styles.label}>联系人</Text>
        <TextField
          label="联系人"
          placeholder=""
          value={phone}
          onChangeText={(text) => draft.set({ phone: text })}
          style={styles.phone}
        />
      </View>
      <RichTextPart of={instructions} />
      <UIButton title="提交建议" onPress={onSubmit} containerStyle={sheet.button} />
    </SheetBody>
  );
}

/**
 * Android centres multiline text vertically unless `textAlignVertical` is "top". In the contact
 * row the phone field takes the width that the label leaves.
 */
const styles = StyleSheet.create({
  advice: { minHeight: s(96), fontSize: s(14), textAlignVertical: 'top' },
  time: { textAlign: 'right' },
  contact: { flexDirection: 'row', alignItems: 'center', paddingVertical: s(4) },
  label: { fontSize: s(15) },
  phone: { flex: 1, minWidth: 0, fontSize: s(15), textAlign: 'right' },
});
