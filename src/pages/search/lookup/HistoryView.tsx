/*
 * Shows the search history and holds its state. `useSearchHistory` reads the stored entries once
 * on mount and hands out the list, the editing switch and the actions; `HistoryView` gets that
 * object as a prop and draws nothing, a hint or the list from it. Reading, removing and clearing
 * each yield a new list that goes through the same `show` step, so the screen follows what the
 * store returned and is not altered ahead of it.
 */
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { showDialog } from '@/components/overlay/dialog';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { SearchHistoryEntry } from '../records';

import { FoundList } from './FoundList';
import { FoundRow } from './FoundRow';
import type { FoundRowProps } from './FoundRow';
import { searchHistory } from './searchHistory';

/**
 * `marks` and `start` pass through untouched to each row.
 */
interface Props extends Pick<FoundRowProps, 'marks' | 'start'> {
  /**
   * Typed from the hook's result, so a change there is checked here too.
   */
  history: ReturnType<typeof useSearchHistory>;
}

/** What the rider picked before, to open again or to take away. */
export function HistoryView({ history, ...row }: Props) {
  const { historyList, isEditing, setIsEditing, remove, clear } = history;
  // Not read yet is not the same as empty: showing nothing here keeps the hint from flashing up
  // before the entries arrive.
  if (!historyList) return null;
  // The bar with its editing buttons goes as well, since nothing is left to edit.
  if (historyList.length === 0) return <SearchHint />;

  // Clearing runs from the confirming button alone; the cancelling one carries no action.
  const confirmClear = () =>
    void showDialog({
      title: '确定要清空搜索历史吗？',
      buttons: [{ text: '取消' }, { text: '确认', primary: true, onPress: clear }],
      dismissible: true,
    });
  return (
    <>
      <View style={styles.bar}>
        <Text style={styles.title} role="heading">
          搜索历史
        </Text>
        {isEditing ? (
          <>
            <Button
              label="清空"
              onPress={confirmClear}
              style={styles.action}
              textStyle={styles.clear}
            />
            <View style={styles.divider} />
            <Button label="完成" onPress={() => setIsEditing(false)} style={styles.action} />
          </>
        ) : (
          <Icon
            source={imgs.common.search_ic}
            label="编辑"
            onPress={() => setIsEditing(true)}
            width={s(18)}
          />
        )}
      </View>
      <FoundList
        entries={historyList}
        renderEntry={(found) => (
          <FoundRow
            found={found}
            onOpen={routerHelper.navigate}
            onRemove={isEditing ? () => remove(found) : undefined}
            {...row}
          />
        )}
      />
    </>
  );
}

/** The history as the search screen shows it. */
export function useSearchHistory() {
  /** Missing until it was read. */
  const [historyList, setHistoryList] = useState<SearchHistoryEntry[]>();
  const [isEditing, setIsEditing] = useState(false);

  // Takes a promise of the new list, whichever call it comes from. Its identity is stable, which
  // keeps `readAgain` stable too; otherwise the effect below would run after each render, set a
  // new list and so cause the next render.
  const show = useCallback(
    (reading: Promise<SearchHistoryEntry[]>) =>
      reading.then((entries) => {
        setHistoryList(entries);
        // Without entries the button that ends editing is not drawn. Were the switch left on, the
        // next entries would appear in editing mode.
        if (entries.length === 0) setIsEditing(false);
      }),
    [],
  );
  const readAgain = useCallback(() => show(searchHistory.read()), [show]);
  // `void` drops the promise, because an effect may return only a cleanup function or nothing.
  useEffect(() => void readAgain(), [readAgain]);

  return {
    historyList,
    readAgain,
    isEditing,
    setIsEditing,
    // Resolves to the entries that are left, so removing the last of one gives an empty list,
    // which brings up the hint and ends editing.
    remove: (entry: SearchHistoryEntry) => show(searchHistory.remove(entry)),
    clear: () => show(searchHistory.clear()),
  };
}

/** Tells a rider without a history what can be searched. */
function SearchHint() {
  const { search_down, bus_ic, station_ic, address_ic } = imgs.common;
  // Each key is both the caption and the React key. `Object.entries` keeps the order written here,
  // as none of the keys is a number.
  const kinds = { 线路: bus_ic, 车站: station_ic, 地点: address_ic };
  return (
    <View style={hintStyles.hint}>
      <Text style={hintStyles.title}>您可以搜索</Text>
      <Image source={search_down} style={hintStyles.arrow} />
      <View style={hintStyles.kinds}>
        {Object.entries(kinds).map(([name, icon]) => (
          <View key={name} style={hintStyles.kind}>
            <Image source={icon} style={hintStyles.icon} />
            <Text style={hintStyles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', marginLeft: s(16), marginRight: s(6) },
  title: { flex: 1, fontSize: s(15), fontWeight: 'bold' },
  action: { minHeight: s(44), justifyContent: 'center', paddingHorizontal: s(10) },
  clear: { color: colors.secondaryText },
  divider: { width: 1, height: s(12), backgroundColor: colors.placeholder },
});

const hintStyles = StyleSheet.create({
  hint: { alignItems: 'center', gap: s(10), paddingTop: s(48) },
  title: { fontSize: s(15), color: colors.secondaryText },
  arrow: { width: s(16), height: s(16) },
  kinds: { flexDirection: 'row', gap: s(44), marginTop: s(10) },
  kind: { alignItems: 'center', gap: s(8) },
  icon: { width: s(30), height: s(30) },
  name: { fontSize: s(14) },
});
