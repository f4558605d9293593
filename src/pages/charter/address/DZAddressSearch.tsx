/*
 * A screen where the place search stands alone: a tap on a row reports that place at once, with no
 * map to confirm it on, and to nobody if the route carries no request.
 */
import { View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { MyHeader } from '@/components/MyHeader';

import { look } from '../parts/look';
import { useLeaveWithChoice } from '../useLeaveWithChoice';

import { PlaceFinder } from './PlaceFinder';
import { reportAddress, type AddressRequest } from './reportAddress';

export function DZAddressSearch({ route }: ScreenProps<AddressRequest | undefined>) {
  const leave = useLeaveWithChoice();
  return (
    <View style={look.page}>
      <MyHeader title="搜索地址" style={look.header} />
      <PlaceFinder onChoose={(place) => leave(() => reportAddress(route.params, place))} />
    </View>
  );
}
