/*
 * Lets the rider tick saved passengers for a booking. A PassengerChoice holds the ticks and the
 * list; the page observes the ticks and draws the list through useLoad. Confirming stores the
 * choice and goes back, and the booking screen reads it from the store, so no result is passed by
 * navigation.
 */
import { StyleSheet, View } from 'react-native';

import { sameCode, type Numeric } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { Text } from '@/components/Text';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import { BlueButton } from '../shared/BlueButton';
import { look } from '../shared/look';
import { Nothing } from '../shared/Nothing';
import { readName } from '../shared/person';
import { PersonLines, TickRow } from '../shared/PersonLines';

import { PassengerChoice } from './PassengerChoice';

export interface ChooserParams {
  /** The departure, as it is to be shown. */
  selResps?: string;
  /**
   * The ticks to begin with. They hold only until the stored choice has been read, which replaces
   * them even if it is empty.
   */
  checkedUserIds?: Numeric[];
}

export function SelectPassengersPage({ route }: ScreenProps<ChooserParams | undefined>) {
  const { selResps, checkedUserIds } = route.params ?? {};
  // Made once, with the ids of the first render.
  const choice = useCloseable(() => new PassengerChoice(checkedUserIds));
  const { ticked } = useObserved(choice);
  const screen = useScreenLife();
  const saved = useLoad(choice.load);
  // Brings in a passenger who was added on the next screen. It runs the whole load again, so the
  // ticks go back to the stored choice too.
  useReload(saved.reload);

  const confirm = async () => {
    // With nobody ticked, confirm tells the rider and gives false, and the screen stays.
    if (await choice.confirm()) screen.goBack();
  };

  return (
    <ListPage
      title="选择乘车人"
      footer={<BlueButton title="确认" onPress={confirm} style={styles.confirm} />}
    >
      {!!selResps && <Text style={look.title}>{`预约时间：${selResps}`}</Text>}
      <Loaded of={saved} small none={null}>
        {(passengers) => (
          <View style={look.card}>
            {passengers.map((passenger) => {
              // Read once, so that the spoken label and the drawn lines have the same name.
              const name = readName(passenger.userName);
              return (
                <TickRow
                  key={passenger.id}
                  label={`${name}，身份证 ${passenger.idCard ?? ''}`}
                  checked={ticked.some((id) => sameCode(id, passenger.id))}
                  onPress={() => choice.toggle(passenger)}
                >
                  <PersonLines name={name} idCard={passenger.idCard} />
                </TickRow>
              );
            })}
            {passengers.length === 0 && (
              <Nothing picture={imgs.aiBus.noPo} text="当前暂未添加乘车人" />
            )}
          </View>
        )}
      </Loaded>
      <BlueButton
        title="新增乘车人"
        plain
        onPress={() => routerHelper.navigate('AddPassengersPage')}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({ confirm: { width: s(345) } });
