import { StyleSheet, View } from 'react-native';

import { _getRichTex } from '@/app/richText/_getRichTex';
import { Button } from '@/components/Button';
import { colors } from '@/components/theme';
import { TickBox } from '@/components/TickBox';
import { s } from '@/utils/scaleSize';

import { accountAgreements } from './accountAgreements';

interface Props {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** The box to tick, and what it is about. */
export const AgreementConsent = ({ checked, onChange }: Props) => (
  <View style={styles.row}>
    <TickBox label="我已阅读并同意" checked={checked} onChange={onChange} />
    {accountAgreements.map(({ label, article }) => (
      <Button
        key={label}
        label={label}
        role="link"
        onPress={() => _getRichTex(article)}
        style={styles.link}
        textStyle={styles.linkText}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  link: { minHeight: s(44), justifyContent: 'center' },
  linkText: { fontSize: s(12), color: colors.primary },
});
