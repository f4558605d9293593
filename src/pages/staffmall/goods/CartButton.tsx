/*
 * Draws the button that opens the staff cart, with the number of goods on a badge.
 */
import { StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/**
 * The count comes from the caller and is shown as it is, so an empty cart has a badge with 0.
 */
export const CartButton = ({ carSize }: { carSize: number }) => (
  <Button
    label={`购物车，${carSize}件商品`}
    onPress={() => routerHelper.navigate('StaffCartPage')}
    style={styles.button}
  >
    <Mark source={imgs.pointsMall.cart_icon} width={s(24)} />
    <Text style={styles.label}>购物车</Text>
    <Text style={styles.badge}>{carSize}</Text>
  </Button>
);

/**
 * The badge is positioned absolutely, so a longer number does not push the icon or the text aside.
 * Its `overflow` is needed for iOS to clip the background to the round corners.
 */
const styles = StyleSheet.create({
  button: { minWidth: s(52), minHeight: s(44), alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: s(11), color: colors.secondaryText },
  badge: {
    position: 'absolute',
    top: -s(4),
    right: s(2),
    minWidth: s(16),
    paddingHorizontal: s(4),
    borderRadius: s(10),
    overflow: 'hidden',
    fontSize: s(10),
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: colors.primary,
  },
});
