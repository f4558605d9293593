/*
 * A screen with a map in the top third of the window and a place search below it. Commands go to
 * the map through `send` and its answers come back through `receive`. A search result is not
 * reported from here: it moves the map, and the rider still has to confirm it there.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { MyHeader } from '@/components/MyHeader';
import { AmapWebView } from '@/maps/AmapWebView';
import { screenSize } from '@/platform/screenSize';

import { look } from '../parts/look';
import { useLeaveWithChoice } from '../useLeaveWithChoice';

import { DZMap, type AddressMapAnswer } from './DZMap';
import { PlaceFinder } from './PlaceFinder';
import { reportAddress, type AddressRequest } from './reportAddress';
import { useAddressMap } from './useAddressMap';

/** The rider moves the map under its pin, by hand or by a search, and confirms the place there. */
export function DZAddressMap({ route }: ScreenProps<AddressRequest | undefined>) {
  // `DZMap` is passed as the initializer, so later renders keep the same page source instead of
  // building it again.
  const [source] = useState(DZMap);
  const { page, onLoad, send } = useAddressMap();
  const leave = useLeaveWithChoice();

  const receive = (answer: AddressMapAnswer) => {
    // The map also reports moves and zooms; they are passed over, as the rider has not settled on
    // anything yet.
    if (answer.action === 'mapPosition') leave(() => reportAddress(route.params, answer.data));
  };

  return (
    <View style={look.page}>
      <MyHeader title="地图选点" style={look.header} />
      <View style={{ height: screenSize.height / 3 }}>
        <AmapWebView ref={page} source={source} onLoad={onLoad} onMessage={receive} />
      </View>
      <PlaceFinder onChoose={(data) => send({ action: 'search_to_map', data })} />
    </View>
  );
}
