/*
 * Lets the rider tick waiting passengers in a sheet and hands the ticked rows to the caller's
 * `onSubmit`. The state holds place numbers only; every render matches them anew against the
 * waiting rows, so the ticks, the "all" box and what is submitted follow the current `rows`. A
 * submission closes the sheet and clears the ticks only when `onSubmit` resolves to true.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { statusNames, type PassengerRow } from '../reservations/reservation';
import { StatusBadge } from '../shared/StatusBadge';
import { BlueButton } from '../shared/BlueButton';
import { look } from '../shared/look';
import { Nothing } from '../shared/Nothing';
import { formatIdCard } from '../shared/person';
import { PersonLines, TickRow } from '../shared/PersonLines';

interface Props {
  visible: boolean;
  rows: PassengerRow[];
  /** Tells whether it is done. */
  onSubmit: (rows: PassengerRow[]) => Promise<boolean>;
  onClose: () => void;
}

/** The rider ticks those of the waiting passengers who won't come. */
export function CancelDrawer({ visible, rows, onSubmit, onClose }: Props) {
  const [places, setPlaces] = useState<number[]>([]);
  const waiting = rows.filter(({ status }) => status === 'waiting');
  // A place whose row is gone or no longer waiting becomes an empty array, which `flatMap` drops:
  // with places [3, 1] and only 1 still waiting, this is [row 1]. The result holds the very
  // objects of `rows`, so `includes(row)` can compare by identity.
  const ticked = places.flatMap((place) => waiting.find((row) => row.place === place) ?? []);
  // Without the length check an empty waiting list would count as all ticked, since 0 equals 0.
  const areAllTicked = waiting.length > 0 && ticked.length === waiting.length;

  const toggle = ({ place }: PassengerRow) =>
    setPlaces(places.includes(place) ? places.filter((one) => one !== place) : [...places, place]);
  const close = () => {
    setPlaces([]);
    onClose();
  };
  const submit = async () => {
    // With nothing ticked `onSubmit` still runs and gets an empty array, so refusing that is up to
    // the caller. On false the sheet stays open with its ticks kept.
    if (visible && (await onSubmit(ticked))) close();
  };

  return (
    <Sheet visible={visible} title="选择要取消行程的乘车人" onRequestClose={close} closeMark>
      <ScrollView contentContainerStyle={look.cards}>
        {rows.map((row) => (
          <TickRow
            key={row.place}
            label={`${row.name}，身份证 ${formatIdCard(row.idCard)}，${statusNames[row.status]}`}
            checked={ticked.includes(row)}
            disabled={!waiting.includes(row)}
            onPress={() => toggle(row)}
          >
            <PersonLines name={row.name} idCard={formatIdCard(row.idCard)} />
            <StatusBadge text={statusNames[row.status]} isBlue={waiting.includes(row)} inline />
          </TickRow>
        ))}
        {rows.length === 0 && <Nothing text="暂无乘客信息" />}
      </ScrollView>
      <View style={[look.row, styles.foot]}>
        <TickRow
          label="全选"
          checked={areAllTicked}
          disabled={waiting.length === 0}
          onPress={() => setPlaces(areAllTicked ? [] : waiting.map(({ place }) => place))}
        >
          <Text style={look.title}>全选</Text>
        </TickRow>
        <BlueButton title="提交" onPress={submit} style={look.fill} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ foot: { gap: s(32), paddingHorizontal: s(15) } });
