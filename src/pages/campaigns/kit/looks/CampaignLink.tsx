import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { useTheme } from './Themed';

interface Props {
  label: string;
  /** What a blind rider hears, where that is more than the label. */
  name?: string;
  onPress: () => void | Promise<void>;
}

/** Leads to the rules, or to more of something. */
export function CampaignLink({ label, name = label, onPress }: Props) {
  const { accent } = useTheme();
  return (
    <Button label={name} onPress={onPress} style={styles.area}>
      <Text style={[styles.text, { color: accent }]}>{label}</Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: s(40), alignSelf: 'center', justifyContent: 'center' },
  text: { fontSize: s(14), fontWeight: '500' },
});
