/*
 * Draws a labelled field for each part of the rider's identity and locks those that are verified.
 * It keeps no state: typed text belongs to the screen and comes back in through `typed`.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';
import { s } from '@/utils/scaleSize';

import { isLocked, type Applicant, type ApplicantIdentity } from './Applicant';
import { large } from './largeType';

interface Props {
  /** As the screen got it. */
  given: Applicant;
  /**
   * A field is absent until the rider types in it. Once emptied it holds '', which still wins over
   * the given text, so a cleared field stays clear.
   */
  typed: Partial<ApplicantIdentity>;
  /**
   * Gets both fields, not just the changed one, so the screen can store the object as it is.
   */
  onType: (typed: Partial<ApplicantIdentity>) => void;
}

const rows = [
  { field: 'name', label: '姓名', minWidth: 0 },
  { field: 'idCardNo', label: '身份证号', minWidth: s(280) },
] as const;

/** Name and identity number. */
export const IdentityRows = ({ given, typed, onType }: Props) =>
  rows.map(({ field, label, minWidth }) => (
    <View key={field} style={large.row}>
      <Text style={large.text}>{label}</Text>
      <TextField
        label={label}
        placeholder={`请输入您的${label}`}
        value={typed[field] ?? given[field]}
        readOnly={isLocked(given, field)}
        onChangeText={(text) => onType({ ...typed, [field]: text })}
        style={[large.value, { minWidth }]}
      />
    </View>
  ));
