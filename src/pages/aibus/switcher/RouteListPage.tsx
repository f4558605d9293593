import { useCallback, useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useTopCheck } from '@/app/useScreenFocus';
import { MyHeader } from '@/components/MyHeader';
import { useLatest } from '@/utils/latest';
import { useLoaded } from '@/utils/useLoaded';

import type { LoadedLine } from '../lines/lineRecords';
import { look } from '../shared/look';
import { Nothing } from '../shared/Nothing';

import { completeLine, loadSwitcherLines } from './switcherCalls';
import { SwitcherCard } from './SwitcherCard';

export function RouteListPage() {
  const choices = useLatest();
  const isOnTop = useTopCheck();
  const loadAll = useCallback(() => loadSwitcherLines(choices.isOpen), [choices]);
  const [lines, load] = useLoaded(loadAll, []);
  useEffect(load, [load]);

  const choose = async (line: LoadedLine) => {
    const counts = choices.begin();
    const params = await completeLine(line);
    if (counts() && isOnTop())
      routerHelper.navigateForAPI({ name: 'AiBusReservationPage', params });
  };

  return (
    <View style={look.page}>
      <MyHeader title="切换线路" leftIconType="circle" />
      {lines.length === 0 ? (
        <Nothing text="暂无路线数据" />
      ) : (
        <ScrollView contentContainerStyle={look.cards}>
          {lines.map((line) => (
            <SwitcherCard key={line.lineUuid} line={line} onChoose={choose} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}
