/*
 * Lists the card types that the server offers and starts the linking of the one tapped. The types
 * are loaded through `useLoad` and drawn by `Loaded`, which also has a text for an empty list. A
 * tap goes to `CardLinking.choose`, and the sheet at the foot of the page follows the same object,
 * so the page itself holds no form state and need not know whether the form is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { rowsOf } from '@/api/answers';
import { queryHomeCardType } from '@/api/card';
import type { FamilyCardType } from '@/api/familyCard';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CardLinking } from './CardLinking';
import { LinkSheet } from './LinkSheet';

/**
 * Defined outside the component, so `useLoad` is given the same function at every render.
 */
const loadTypes = () => rowsOf(queryHomeCardType());

/** Links a relative's bus card. */
export function NursingCardSourcePage() {
  const types = useLoad(loadTypes);
  const screen = useScreenLife();
  // The initialiser runs once for each mounted page. A `CardLinking` built at every render would
  // lose the typed text and the chosen type, and the sheet would be watching another object than
  // the one tapped.
  const [linking] = useState(() => new CardLinking(screen));

  return (
    <ListPage title="">
      <View style={styles.head}>
        <Text style={styles.heading} role="heading">
          选择公交卡来源
        </Text>
        <Text style={styles.grey}>请确保信息真实有效，请勿冒用他人身份绑卡</Text>
      </View>
      <Loaded of={types} none="暂无可关联的公交卡">
        {(offered) =>
          offered.map((type, index) => (
            <TypeRow key={index} type={type} onPress={() => linking.choose(type)} />
          ))
        }
      </Loaded>
      <LinkSheet linking={linking} />
    </ListPage>
  );
}

/**
 * `onPress` returns the promise of `choose`, which ends only when the check is answered or given
 * up.
 */
function TypeRow({ type, onPress }: { type: FamilyCardType; onPress: () => Promise<void> }) {
  const { father_icon, mom_icon, son_icon, right } = imgs.nursingMode;
  // The home type counts from 1 and the array from 0: type 1 gives `father_icon`, and 3 gives
  // `son_icon`. A type of 0, 4 or no number at all finds undefined, and the row is drawn without
  // an icon.
  const icon = [father_icon, mom_icon, son_icon][Number(type.homeType) - 1];
  // A `bindNum` of 2 reads 可赠予2张.
  const room = `可赠予${type.bindNum ?? ''}张`;
  return (
    <Button label={`${type.homeTypeName}，${room}`} onPress={onPress} style={styles.row}>
      {!!icon && <Mark source={icon} width={s(48)} />}
      <View style={styles.lines}>
        <Text style={styles.name}>{type.homeTypeName}</Text>
        <Text style={styles.grey}>{room}</Text>
      </View>
      <Mark source={right} width={s(16)} />
    </Button>
  );
}

const styles = StyleSheet.create({
  head: { gap: s(8), paddingHorizontal: s(4) },
  heading: { fontSize: s(24), fontWeight: 'bold' },
  grey: { fontSize: s(14), color: colors.secondaryText },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(14),
    padding: s(16),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  lines: { flex: 1, gap: s(4) },
  name: { fontSize: s(18), fontWeight: 'bold' },
});
