import { StyleSheet, View } from 'react-native';

import { _getRichTex } from '@/app/richText/_getRichTex';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { accountAgreements } from './accountAgreements';

interface Props {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** The box to tick, and what it is about. */
export const AgreementConsent = ({ checked, onChange }: Props) => (
  <View style={styles.row}>
    <Button
      label="我已阅读并同意"
      role="checkbox"
      checked={checked}
      onPress={() => onChange(!checked)}
      style={styles.consent}
    >
      <View style={[styles.box, checked && styles.ticked]}>
        {checked && <Text style={styles.tick}>✓</Text>}
      </View>
      <Text style={styles.text}>我已阅读并同意</Text>
    </Button>
    {accountAgreements.map(({ label, article }) => (
      <Button
        key={label}
        label={label}
        role="link"
        onPress={() => _getRichTex(article)}
        style={styles.link}
        textStyle={[styles.text, styles.linkText]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  consent: { flexDirection: 'row', alignItems: 'center', minHeight: s(44) },
  box: {
    width: s(16),
    height: s(16),
    marginRight: s(6),
    borderWidth: 1,
    borderColor: colors.faintText,
    borderRadius: s(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderColor: colors.primary, backgroundColor: colors.primary },
  tick: { fontSize: s(10), lineHeight: s(14), color: colors.surface },
  text: { fontSize: s(12), color: colors.secondaryText },
  link: { minHeight: s(44), justifyContent: 'center' },
  linkText: { color: colors.primary },
});
