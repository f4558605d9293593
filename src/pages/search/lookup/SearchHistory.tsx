/*
 * Draws the history it is given, with a bar to edit or clear it. The list, the editing switch and
 * the actions all come from the `history` object of the caller, so nothing is stored here. While
 * editing, each row gets a removal action, which also stops it from opening.
 */
import { StyleSheet, View } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { showDialog } from '@/components/overlay/dialog';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { FoundList } from './FoundList';
import { FoundRow } from './FoundRow';
import type { RowControlProps } from './RowControl';
import { SearchHint } from './SearchHint';
import type { useSearchHistory } from './useSearchHistory';

/**
 * Besides the history, only what the rows need is taken, and it is spread onto them as it is.
 */
interface Props extends Pick<RowControlProps, 'marks' | 'start'> {
  history: ReturnType<typeof useSearchHistory>;
}

/** What the rider picked before, to open again or to take away. */
export function SearchHistory({ history, ...row }: Props) {
  const { historyList, isEditing, setIsEditing, remove, clear } = history;
  // Undefined means still being read and must be told from an empty list, or the hint would show
  // for a moment to a rider who has a history.
  if (!historyList) return null;
  if (historyList.length === 0) return <SearchHint />;

  // Pressing the clear button only asks; `clear` is tied to the confirming button, so cancelling
  // leaves the entries alone.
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

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', marginLeft: s(16), marginRight: s(6) },
  title: { flex: 1, fontSize: s(15), fontWeight: 'bold' },
  action: { minHeight: s(44), justifyContent: 'center', paddingHorizontal: s(10) },
  clear: { color: colors.secondaryText },
  divider: { width: 1, height: s(12), backgroundColor: colors.placeholder },
});
