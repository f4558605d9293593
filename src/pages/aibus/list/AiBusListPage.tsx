import { useCallback, useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { MyHeader } from '@/components/MyHeader';
import { useLatest } from '@/utils/latest';

import type { LoadedLine } from '../lines/lineRecords';
import { look } from '../shared/look';
import { Nothing } from '../shared/Nothing';

import { LineCard } from './LineCard';
import { asChosen, loadLines } from './loadLines';

const PAGE_SIZE = 5;

const openMap = (line: LoadedLine) =>
  routerHelper.navigate({ name: 'AiBusReservationPage', params: asChosen(line) });

export function AiBusListPage() {
  const [lines, setLines] = useState<LoadedLine[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const [shown, setShown] = useState(PAGE_SIZE);
  const loads = useLatest();

  const load = useCallback(() => {
    const counts = loads.begin();
    void loadLines().then((loaded) => {
      if (!counts()) return;
      if (loaded) setLines(loaded);
      setIsLoading(false);
    });
  }, [loads]);
  useEffect(load, [load]);
  useReload(() => {
    setIsLoading(true);
    load();
  });

  const hasMore = lines.length > shown;
  return (
    <View style={look.page}>
      <MyHeader title="智能驾驶线路预约" leftIconType="circle" />
      {isLoading ? (
        <Nothing text="加载中..." />
      ) : (
        <FlatList
          data={lines.slice(0, shown)}
          keyExtractor={({ lineUuid }) => lineUuid}
          renderItem={({ item }) => <LineCard line={item} onChoose={() => openMap(item)} />}
          onEndReached={() => hasMore && setShown(shown + PAGE_SIZE)}
          onEndReachedThreshold={0.5}
          ListFooterComponent={hasMore ? <Nothing text="加载更多..." /> : null}
          contentContainerStyle={look.cards}
        />
      )}
    </View>
  );
}
