/*
 * Draws one linked card on the family home page: its face, the count of past rides and a foot.
 * Tapping the face opens the card's detail page. The foot leads to the ride records, but with a
 * count of zero it is a plain line saying that there are none. The name comes in the clear from
 * the caller and serves both the face and the spoken label of the foot.
 */
import { StyleSheet, View } from 'react-native';

import type { FamilyCard } from '@/api/familyCard';
import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { CardFace } from './CardFace';
import { openRides } from './openRides';

/**
 * The card as the server gave it, its own name still enciphered, beside the deciphered name.
 */
export interface NamedCard {
  card: FamilyCard;
  name: string;
}

/** A linked card, and how much it has been used. */
export function CardBlock({ card, name }: NamedCard) {
  // The whole card goes along, so the detail page can draw it before its own request is answered.
  const open = () =>
    routerHelper.navigate({ name: 'NursingCardDetailPage', params: { item: card } });
  return (
    <View style={styles.block}>
      <CardFace card={card} name={name} onPress={open} />
      <View accessible style={styles.count}>
        <Text style={styles.figure}>{card.historyTrade}</Text>
        <Text style={styles.grey}>历史行程（次）</Text>
      </View>
      {sameCode(card.historyTrade, 0) ? (
        <View style={styles.foot}>
          <Text style={styles.grey}>暂无乘车记录</Text>
        </View>
      ) : (
        <Button label={`更多乘车记录，${name}`} onPress={() => openRides(card)} style={styles.foot}>
          <Text style={styles.more}>{'更多乘车记录 >'}</Text>
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderRadius: s(12), backgroundColor: colors.surface },
  count: { alignItems: 'center', paddingVertical: s(10) },
  figure: { fontSize: s(28), fontWeight: 'bold', color: colors.primary },
  grey: { fontSize: s(14), color: colors.faintText },
  foot: {
    minHeight: s(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  more: { fontSize: s(15) },
});
