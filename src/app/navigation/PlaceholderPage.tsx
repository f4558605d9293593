/*
 * Shows a route that has no real page yet: its name as a heading, its params as indented JSON and
 * a button that goes back through `routerHelper`.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';

import { routerHelper } from './routerHelper';

interface Props {
  route: { name: string; params?: unknown };
}

/** Stands where a screen is still to be built. */
export function PlaceholderPage({ route }: Props) {
  return (
    <View style={styles.page}>
      <Text style={styles.name} role="heading">
        {route.name}
      </Text>
      <Text>{JSON.stringify(route.params ?? {}, null, 2)}</Text>
      <Button label="返回" onPress={routerHelper.goBack} style={styles.back} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 24, gap: 16, justifyContent: 'center' },
  name: { fontSize: 20, fontWeight: 'bold' },
  back: { alignSelf: 'flex-start', paddingVertical: 12 },
});
