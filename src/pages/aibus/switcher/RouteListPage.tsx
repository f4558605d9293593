/*
 * Lists the lines that a rider can switch to and opens the reservation page for the chosen one.
 * Each line becomes a card that hands its line back to `choose` when tapped. `choose` first
 * completes the line with what the map needs and then takes the step through `screen.leave`.
 */
import { useCallback } from 'react';
import { ScrollView, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { useLatest } from '@/utils/latest';

import { completeLine, loadSwitcherLines } from '../lines/lineCalls';
import type { LoadedLine } from '../lines/lineRecords';
import { look } from '../shared/look';

import { SwitcherCard } from './SwitcherCard';

export function RouteListPage() {
  const screen = useScreenLife();
  const choices = useLatest();
  const lines = useLoad(useCallback(() => loadSwitcherLines(screen.isOpen), [screen]));

  const choose = async (line: LoadedLine) => {
    // Completing takes several requests. When another card is tapped meanwhile, the first tap
    // stops being current and goes nowhere.
    const isCurrent = choices.begin();
    const params = await completeLine(line);
    if (!isCurrent()) return;
    screen.leave(() => routerHelper.navigateForAPI({ name: 'AiBusReservationPage', params }));
  };

  return (
    <View style={look.page}>
      <MyHeader title="切换线路" leftIconType="circle" />
      <Loaded of={lines} none="暂无路线数据">
        {(all) => (
          <ScrollView contentContainerStyle={look.cards}>
            {all.map((line) => (
              <SwitcherCard key={line.lineUuid} line={line} onChoose={choose} />
            ))}
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
}
