/*
 * Collects a reminder in local state and sends it out as an event. The list sets the alighting
 * station, and the pickers at the row ends set the two counts. The main button then reports the
 * choice to the parent and has a request built from it; only if there is one does the view close
 * and the event go out. While a reminder is running, the same button cancels it instead.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LineKey, StationInfo } from '@/api/lineRecords';
import { eventBus } from '@/app/eventBus';
import { cancelReminder } from '@/app/reminder/startArrivalReminder';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { CountPicker } from './CountPicker';
import { reminderRequest, type ReminderCounts } from './reminderRequest';
import { StationList } from './StationList';
import { placeOf, type StationRole } from './stationRoles';

interface Props extends ReminderCounts {
  /** The direction on view. */
  line: LineKey;
  stationList: StationInfo[];
  /** Where the rider waits. */
  scd?: StationInfo;
  offStation?: StationInfo;
  onClose: () => void;
  /** Hears the choice each time the rider presses "设置提醒". */
  callback: (alighting: StationInfo | undefined, counts: ReminderCounts) => void;
}

/** Lets the rider choose where to get off, and how many stops ahead to be reminded of either station. */
export function StationReminderModal({ onClose, ...props }: Props) {
  // A return to the app may bring the line back to another station than the one that stands here.
  const [{ line, stationList, scd }] = useState(props);
  // An earlier choice is kept only if it lies beyond the waiting station. A missing one has place
  // -1, so it fails the test and the rider starts without a choice.
  const [alighting, setAlighting] = useState(() =>
    placeOf(stationList, props.offStation) > placeOf(stationList, scd)
      ? props.offStation
      : undefined,
  );
  const [upIndex, setUpIndex] = useState(props.upIndex);
  const [overIndex, setOverIndex] = useState(props.overIndex);
  const [isRunning, setIsRunning] = useState(false);
  // The stored timer is read once, after the first render, so the button says "设置提醒" until the
  // store has answered.
  useEffect(() => void store.get('warningIntervaKey').then((timer) => setIsRunning(!!timer)), []);

  const remind = () => {
    const counts = { upIndex, overIndex };
    // The parent hears the choice before the request is checked, so it also learns of one without
    // any count.
    props.callback(alighting, counts);
    const request = reminderRequest(line, { boarding: scd, alighting }, counts);
    // Without a count nothing is sent, and the view stays open for the rider to choose one.
    if (!request) return toastUtil.message('您未设置提醒站数');
    onClose();
    eventBus.emit('setWarning', request);
  };
  const cancel = async () => {
    // The button changes back only after the cancelling has finished.
    await cancelReminder();
    setIsRunning(false);
  };
  // The other roles get null, which leaves the end of their rows empty.
  const renderCount = (role: StationRole) => {
    if (role === 'boarding') return <CountPicker count={upIndex} onChoose={setUpIndex} />;
    if (role === 'alighting') return <CountPicker count={overIndex} onChoose={setOverIndex} />;
    return null;
  };

  return (
    <>
      <StationList
        stations={stationList}
        boarding={scd}
        alighting={alighting}
        onPick={setAlighting}
        renderEnd={renderCount}
        style={styles.list}
      />
      <View style={styles.buttons}>
        <UIButton title="关闭" plain onPress={onClose} containerStyle={styles.button} />
        <UIButton
          title={isRunning ? '取消提醒' : '设置提醒'}
          onPress={isRunning ? cancel : remind}
          containerStyle={styles.button}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: s(12), paddingHorizontal: s(16), paddingTop: s(12) },
  button: { flex: 1, width: undefined },
});
