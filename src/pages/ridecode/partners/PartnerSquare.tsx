import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { s } from '@/utils/scaleSize';

import { CodeSquare } from '../shared/CodeSquare';

import type { Partner, PartnerCode } from './Partner';

interface Props {
  partner: Partner;
  code?: PartnerCode;
  /** Says why there is no code, while there is none. */
  empty: string;
  onRefresh: () => void;
}

/** The place of a partner city's code, and the way to a new one. */
export const PartnerSquare = ({ partner: { city, mark }, code, empty, onRefresh }: Props) => (
  <>
    <CodeSquare {...code} logo={mark} empty={empty} />
    <Button
      label="刷新"
      onPress={onRefresh}
      style={styles.refresh}
      textStyle={[styles.label, { color: city.colour }]}
    />
  </>
);

const styles = StyleSheet.create({
  refresh: { minWidth: s(120), minHeight: s(44), alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: s(16) },
});
