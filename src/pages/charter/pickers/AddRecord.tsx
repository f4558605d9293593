/*
 * Shows a button and, while it is open, a dialog with one field for each input of the form it is
 * given. Saving first checks the texts, then has useChange send them; success closes the dialog
 * and tells the owner through onAdded. The texts are kept here rather than in the dialog, which is
 * unmounted on closing and takes them back as default values when it opens again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScreenLife } from '@/app/useScreenLife';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { ClearableField } from '../parts/ClearableField';
import { look } from '../parts/look';
import { TitledModal } from '../parts/TitledModal';
import { alertOf } from '../parts/alertOf';
import { failureOf, isRefusal } from '../server/answers';
import { riderId } from '../server/riderId';
import { useChange } from '../server/useChange';

import { complaintOf, type RecordForm, type Texts } from './recordKinds';

interface Props<Field extends string> {
  form: RecordForm<Field>;
  /**
   * Also runs when the outcome is unknown, so it must not assume that there is a new record.
   */
  onAdded: () => unknown;
}

/** The header's "添加" with its dialog. What was typed stays for as long as the screen does. */
export function AddRecord<Field extends string>({ form, onAdded }: Props<Field>) {
  const [isOpen, setOpen] = useState(false);
  // Every field starts as '', so the checks get a string even for an input never touched.
  const [texts, setTexts] = useState(
    () => Object.fromEntries(form.inputs.map(({ field }) => [field, ''])) as Texts<Field>,
  );
  const change = useChange();
  const screen = useScreenLife();

  // A refusal arrives as an ordinary answer. It has to be thrown here, or it would count as
  // success and close the dialog.
  const send = async () => {
    const answer = await form.add(await riderId(), texts);
    if (isRefusal(answer)) throw failureOf(answer);
  };
  const save = () => {
    const complaint = complaintOf(form, texts);
    // Nothing is sent, and the dialog stays open with its texts.
    if (complaint) return void screen.ask(alertOf(complaint));
    // The key is the same for every save, so a second tap while the first is under way sends
    // nothing.
    return change('new record', send, {
      goOn() {
        setOpen(false);
        onAdded();
      },
      // The rider sees behind the dialog whether it was added.
      whenUnknown: onAdded,
    });
  };

  return (
    <>
      <Button
        label="添加"
        onPress={() => setOpen(true)}
        style={look.textButton}
        textStyle={styles.add}
      />
      {isOpen && (
        <TitledModal title={form.title} onClose={() => setOpen(false)}>
          {form.inputs.map(({ field, ...input }) => (
            <View key={field} style={[look.row, styles.input]}>
              <Text style={styles.label} aria-hidden>
                {input.label}
              </Text>
              <ClearableField
                {...input}
                defaultValue={texts[field]}
                onChangeText={(text) => setTexts((old) => ({ ...old, [field]: text }))}
              />
            </View>
          ))}
          <UIButton title="保存" onPress={save} containerStyle={styles.save} />
        </TitledModal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  add: { fontSize: s(15), color: colors.primary },
  input: {
    minHeight: s(50),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  label: { minWidth: s(76), fontSize: s(15) },
  save: { width: '100%', height: s(46), marginTop: s(20) },
});
