/*
 * Provides the two inputs of the retirement calculator, birth month and person type. Both show a
 * Field row that opens a chooser and hand the choice to the parent through onChange. The parent
 * owns the value; the fields themselves keep nothing but whether their chooser is open.
 */
import { useState } from 'react';
import { StyleSheet, type ImageRequireSource } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { ColumnPicker } from '@/components/picker/ColumnPicker';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { birthMonths, openingMonth } from './birthMonths';
import { personTypes, type PersonType } from './personTypes';

/**
 * `undefined` stands for nothing chosen yet; onChange never reports it, so clearing is up to the
 * parent.
 */
interface Props<Value> {
  value: Value | undefined;
  onChange: (value: Value) => void;
}

/**
 * The value is "YYYY-MM" or empty. openingMonth splits it at the hyphen to set the picker's two
 * columns, and falls back to the current month when it is empty.
 */
export function BirthField({ value = '', onChange }: Props<string>) {
  const [isOpen, setIsOpen] = useState(false);
  const icon = imgs.retAgeCalc.date_icon;
  return (
    <>
      <Field label="出生年月" value={value} icon={icon} onPress={() => setIsOpen(true)} />
      <ColumnPicker
        visible={isOpen}
        title="出生年月"
        names={['年', '月']}
        options={birthMonths}
        value={openingMonth(value)}
        onCancel={() => setIsOpen(false)}
        onConfirm={(chosen) => {
          setIsOpen(false);
          // Year first, then the month padded to two digits: 1965年 and 4月 give "1965-04", the form
          // that openingMonth and getRetireTime take.
          onChange(chosen.map((option) => option.value).join('-'));
        }}
      />
    </>
  );
}

/**
 * The chosen type is recognised by identity, so `value` must be an entry of personTypes itself; a
 * copy with the same code would leave every choice unchecked.
 */
export function TypeField({ value, onChange }: Props<PersonType>) {
  const [isOpen, setIsOpen] = useState(false);
  const [label, icon] = ['性别及人员类型', imgs.mine.right_jt];
  return (
    <>
      <Field label={label} value={value?.label} icon={icon} onPress={() => setIsOpen(true)} />
      <Sheet visible={isOpen} title={label} onRequestClose={() => setIsOpen(false)} closeMark>
        {personTypes.map((type) => (
          <Button
            key={type.code}
            role="radio"
            label={type.label}
            checked={type === value}
            onPress={() => {
              // A tap settles the choice at once, without a confirming step as for the birth
              // month. Tapping the type already chosen reports it again.
              setIsOpen(false);
              onChange(type);
            }}
            style={styles.choice}
            textStyle={[styles.choiceLabel, type === value && styles.red]}
          />
        ))}
      </Sheet>
    </>
  );
}

interface FieldProps {
  label: string;
  value?: string;
  icon: ImageRequireSource;
  onPress: () => void;
}

/**
 * An empty string counts as unset, just like undefined, hence `||`. The button's label joins name
 * and value without the asterisk, as in "出生年月，1965-04".
 */
const Field = ({ label, value, icon, onPress }: FieldProps) => (
  <Button label={`${label}，${value || '请选择'}`} onPress={onPress} style={styles.field}>
    <Text style={styles.label}>
      {label}
      <Text style={styles.red}>*</Text>
    </Text>
    <Text style={[styles.value, !value && styles.unset]}>{value || '请选择'}</Text>
    <Mark source={icon} width={s(16)} />
  </Button>
);

const styles = StyleSheet.create({
  field: {
    minHeight: s(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(6),
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  label: { fontSize: s(15), fontWeight: '500' },
  red: { color: colors.primary },
  value: { flex: 1, fontSize: s(13), textAlign: 'right' },
  unset: { color: colors.secondaryText },
  choice: {
    minHeight: s(52),
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  choiceLabel: { fontSize: s(16), textAlign: 'center' },
});
