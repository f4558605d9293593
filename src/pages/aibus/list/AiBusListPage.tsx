/*
 * Shows the lines as cards and draws more of them as the rider scrolls. The lines come in one
 * load, and only the slice given to the list grows. A pressed card hands its whole record to the
 * map screen through asChosen. During a first load or a reload a loading view takes the place of
 * the cards.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { LoadingView } from '@/components/LoadingView';
import { MyHeader } from '@/components/MyHeader';

import { loadLines } from '../lines/lineCalls';
import { asChosen, type LoadedLine } from '../lines/lineRecords';
import { look } from '../shared/look';
import { Nothing } from '../shared/Nothing';

import { LineCard } from './LineCard';

const PAGE_SIZE = 5;

const openMap = (line: LoadedLine) =>
  routerHelper.navigate({ name: 'AiBusReservationPage', params: asChosen(line) });

export function AiBusListPage() {
  const lines = useLoad(loadLines);
  const [isReloading, setIsReloading] = useState(false);
  // How many cards may be drawn: 5, then 10, then 15, one step whenever the end comes near. With
  // 12 lines the last step overshoots, which slice allows, and the footer goes. A reload keeps the
  // number.
  const [shown, setShown] = useState(PAGE_SIZE);
  // Departures may have left meanwhile: no old card is shown while the new ones come.
  useReload(async () => {
    // Set before the reload starts, because this flag alone hides the cards if the former lines
    // are still held.
    setIsReloading(true);
    await lines.reload();
    setIsReloading(false);
  });

  return (
    <View style={look.page}>
      <MyHeader title="智能驾驶线路预约" leftIconType="circle" />
      {isReloading || lines.now.state === 'loading' ? (
        <LoadingView title="加载中..." />
      ) : (
        <Loaded of={lines} none="暂无路线数据">
          {(all) => (
            <FlatList
              data={all.slice(0, shown)}
              keyExtractor={({ lineUuid }) => lineUuid}
              renderItem={({ item }) => <LineCard line={item} onChoose={() => openMap(item)} />}
              onEndReached={() => all.length > shown && setShown(shown + PAGE_SIZE)}
              onEndReachedThreshold={0.5}
              ListFooterComponent={all.length > shown ? <Nothing text="加载更多..." /> : null}
              contentContainerStyle={look.cards}
            />
          )}
        </Loaded>
      )}
    </View>
  );
}
