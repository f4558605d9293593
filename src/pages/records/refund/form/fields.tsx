/*
 * Ties the shared input controls to the texts of the draft. A field's `name` picks the text: it
 * reads `draft[name]` and, unless the caller overrides that, reports a new value as `change({
 * [name]: value })`, so no field keeps a copy. The label also makes the prompt, as 卡号 gives 请输入卡号.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { showActionSheet } from '@/components/ActionSheet';
import { Button } from '@/components/Button';
import { DateField } from '@/components/DateField';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { Field, fieldStyles } from '../shared/Section';

import type { DraftProps, TextName } from './RefundDraft';

interface Props extends DraftProps {
  /**
   * Limited to the draft's texts; the reason and the photo are objects and cannot be bound this
   * way.
   */
  name: TextName;
  label: string;
}

/**
 * `label` is taken out of the input's own props, so that the one in `Props` holds: a plain string
 * that also goes into the placeholder.
 */
interface TypedProps extends Props, Omit<ComponentProps<typeof TextField>, 'label'> {
  isOptional?: boolean;
  aside?: ReactNode;
  /** Stands in the box, before what is typed. */
  sign?: string;
}

export function TypedField(props: TypedProps) {
  // What is left in `input` is spread last on the `TextField`, so a caller's prop wins over the
  // default. A passed `onChangeText` must therefore call `change` itself, and a passed `style`
  // replaces the whole array.
  const { name, label, draft, change, isOptional, aside, sign, ...input } = props;
  return (
    <Field label={label} isOptional={isOptional} aside={aside}>
      <View style={fieldStyles.box}>
        {!!sign && <Text aria-hidden>{sign}</Text>}
        <TextField
          label={label}
          placeholder={`请输入${label}`}
          value={draft[name]}
          onChangeText={(text) => change({ [name]: text })}
          style={[styles.input, input.multiline && styles.lines]}
          {...input}
        />
      </View>
    </Field>
  );
}

interface PickedProps extends Props {
  /**
   * From code to the word shown; the draft keeps the code.
   */
  words: Readonly<Record<string, string>>;
  /** Those among the words' codes that are offered. */
  codes: string[];
}

export function PickedField({ name, label, draft, change, words, codes }: PickedProps) {
  // Undefined as long as the draft's code has no entry in `words`; the box then shows 请选择 with the
  // label, in the hint style.
  const word = words[draft[name]];
  async function pick(): Promise<void> {
    // The order of `codes` is the order on the sheet.
    const choices = codes.map((value) => ({ value, text: words[value] ?? '' }));
    const code = await showActionSheet(label, choices);
    // Without a code nothing was picked, and the earlier choice stays.
    if (code) change({ [name]: code });
  }
  return (
    <Field label={label}>
      <Button label={word ? `${label}，${word}` : label} onPress={pick} style={fieldStyles.box}>
        <Text style={[styles.input, !word && fieldStyles.hint]}>{word ?? `请选择${label}`}</Text>
        <Image source={imgs.refund.jt1} style={styles.arrow} />
      </Button>
    </Field>
  );
}

/**
 * The draft keeps the value as `DateField` reports it, and only a date gets another form for
 * display: '2025-03-02' is shown as 2025年03月02日. For a time `shownAs` is undefined.
 */
export function MomentField(props: Props & { mode: 'date' | 'time' }) {
  const { name, label, draft, change, mode } = props;
  return (
    <Field label={label}>
      <View style={styles.row}>
        <DateField
          label={label}
          mode={mode}
          value={draft[name]}
          shownAs={mode === 'date' ? formatTime(draft[name], 'YYYY年MM月DD日') : undefined}
          emptyText={`请选择${label}`}
          onChange={(value) => change({ [name]: value })}
          boxStyle={fieldStyles.box}
        />
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, fontSize: s(14) },
  lines: { minHeight: s(88), paddingVertical: s(10), textAlignVertical: 'top' },
  arrow: { width: s(14), height: s(14) },
  row: { flexDirection: 'row' },
});
