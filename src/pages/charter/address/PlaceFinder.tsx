/*
 * Joins the search box and the list below it over one `PlaceSearch`, whose observed state decides
 * what is listed: the results if they are set, even to an empty list, else the history. Typing
 * goes to `search.type`, and the new text comes back through the state. A tapped row goes through
 * `choose`, which has the place remembered and hands it to the parent; what follows, such as
 * moving a map, is up to the parent.
 */
import { useEffect } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import type { CharterAddress } from '@/api/charterRecords';
import { Announcement } from '@/components/Announcement';
import { Button } from '@/components/Button';
import { ListGroup } from '@/components/ListGroup';
import { ListRow } from '@/components/ListRow';
import { SearchBox } from '@/components/SearchBox';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';
import { useCloseable } from '@/utils/useCloseable';

import { look } from '../parts/look';

import { PlaceSearch } from './PlaceSearch';

const NOTHING_FOUND = '无查询结果！';

/**
 * Three places are announced as 找到3个地点; an empty list is announced in the same words that its row
 * shows.
 */
const spokenOf = ({ length }: CharterAddress[]) => (length ? `找到${length}个地点` : NOTHING_FOUND);

/** The search box, and under it what was found or was chosen before. */
export function PlaceFinder({ onChoose }: { onChoose: (place: CharterAddress) => void }) {
  const search = useCloseable(() => new PlaceSearch());
  const { text, results, history } = useObserved(search);
  // `void` drops the promise, since an effect may return nothing but a cleanup function.
  useEffect(() => void search.open(), [search]);

  const choose = (place: CharterAddress) => {
    Keyboard.dismiss();
    // Not awaited, so the parent learns of the choice without waiting for the store.
    void search.remember(place);
    onChoose(place);
  };

  return (
    <>
      <View style={[look.header, styles.bar]}>
        <View style={look.fill}>
          <SearchBox
            label="请填写地址内容进行搜索"
            value={text}
            onChangeText={search.type}
            clearable={false}
          />
        </View>
        <Button
          label="清空"
          onPress={() => search.type('')}
          style={[look.textButton, styles.clear]}
          textStyle={styles.clearText}
        />
      </View>
      <Announcement text={results ? spokenOf(results) : ''} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.list}
      >
        {(!!results || history.length > 0) && (
          <ListGroup title={results ? '搜索结果：' : '搜索历史：'}>
            {(results ?? history).map((place, index) => (
              <ListRow key={index} label={place.name} onPress={() => choose(place)} />
            ))}
            {results?.length === 0 && <ListRow label={NOTHING_FOUND} />}
          </ListGroup>
        )}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingVertical: s(8) },
  clear: { paddingLeft: 0 },
  clearText: { fontSize: s(15) },
  list: { padding: s(12) },
});
