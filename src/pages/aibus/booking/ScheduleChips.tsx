/*
 * Renders a schedule as two sideways rows of chips, days above and departures below, and reports
 * presses through onDate and onTime. It holds no choice of its own: the checked chips follow from
 * dateStr and planId in the schedule passed in. A departure without seats is disabled and not
 * shown as checked, even when planId names it.
 */
import { useRef } from 'react';
import { FlatList, ScrollView, StyleSheet } from 'react-native';

import { sameCode, type Numeric } from '@/api/numeric';
import { Text } from '@/components/Text';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { ChoiceChip } from '../shared/ChoiceChip';
import { look } from '../shared/look';
import { Nothing } from '../shared/Nothing';

import { dayTexts, hasSeats, type Schedule } from './schedule';

interface Props {
  schedule: Schedule;
  onDate: (dateStr: string) => void;
  onTime: (planId: Numeric) => void;
}

/** A row of days over a row of the chosen day's departures. */
export function ScheduleChips({ schedule, onDate, onTime }: Props) {
  const times = useRef<FlatList>(null);
  const chooseDay = (dateStr: string) => {
    // Otherwise the list could keep the old day's offset and open the new day with its first
    // departures out of sight.
    times.current?.scrollToOffset({ offset: 0 });
    onDate(dateStr);
  };
  // Departures can outlast the days, since an answer without data empties only the days; the rows
  // then still show. The text needs both to be empty.
  if (schedule.days.length + schedule.departures.length === 0) return <Nothing text="暂无班次" />;
  return (
    <>
      <Text style={look.title} role="heading">
        选择日期
      </Text>
      <ScrollView {...sideways} role="radiogroup" aria-label="日期">
        {schedule.days.map(({ dateStr }) => {
          const { label, date, month } = dayTexts(dateStr);
          return (
            <ChoiceChip
              key={dateStr}
              label={`${label}，${month}${date}日`}
              above={label}
              title={date}
              below={month}
              checked={dateStr === schedule.dateStr}
              onPress={() => chooseDay(dateStr)}
            />
          );
        })}
      </ScrollView>
      <Text style={look.title} role="heading">
        选择班次
      </Text>
      <FlatList
        {...sideways}
        ref={times}
        role="radiogroup"
        aria-label="班次"
        data={schedule.departures}
        keyExtractor={({ id }) => String(id)}
        windowSize={5}
        renderItem={({ item }) => (
          <ChoiceChip
            title={formatTime(item.beginTime, 'HH:mm')}
            below={hasSeats(item) ? `剩余${item.hasOnline}个座` : '已售空'}
            checked={hasSeats(item) && sameCode(item.id, schedule.planId)}
            disabled={!hasSeats(item)}
            onPress={() => onTime(item.id)}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({ chips: { gap: s(8) } });

/**
 * Stands below styles because it reads styles.chips as the module loads; the component reads it
 * only when rendering.
 */
const sideways = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: styles.chips,
};
