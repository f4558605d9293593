/*
 * Lays out a row of fields side by side, with head and body rows sharing one set of text styles
 * and differing only in the component that draws each field.
 */
import { StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';

interface Props {
  fields: Numeric[];
  isHead?: boolean;
  /**
   * Left out, the row gets no background of its own.
   */
  ground?: string;
}

/** Equal columns, heard as one line. */
export function TableRow({ fields, isHead, ground }: Props) {
  const Field = isHead ? Accent : Text;
  return (
    <View style={[styles.row, { backgroundColor: ground }]} accessible>
      {fields.map((field, at) => (
        <Field key={at} style={[texts.plain, texts.centred, texts.fill]}>
          {field}
        </Field>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: s(40), flexDirection: 'row', alignItems: 'center', borderRadius: s(8) },
});
