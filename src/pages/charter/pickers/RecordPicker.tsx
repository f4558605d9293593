/*
 * Shows a list page for whatever kind of record it is given; the kind supplies the loading, the
 * printed lines, the event and, where it has them, the form and the deletion. A tap reports the
 * record through useLeaveWithChoice. Adding and deleting do not touch the rows on the screen but
 * load the list again, so what is shown is what the server last listed.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { Button } from '@/components/Button';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { SwipeRow } from '@/components/SwipeRow';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { look } from '../parts/look';
import { rowsIn, tellFailure, tellMessage } from '../server/answers';
import { riderId } from '../server/riderId';
import { useChange } from '../server/useChange';
import { useLeaveWithChoice } from '../useLeaveWithChoice';

import { AddRecord } from './AddRecord';
import type { RecordKind } from './recordKinds';

/** Lists the rider's records of one kind. A tap hands one to the order form. */
export function RecordPicker<Item extends { id: Numeric }, Field extends string>(props: {
  kind: RecordKind<Item, Field>;
}) {
  const { title, load, lines, report, form, remove } = props.kind;
  // The callback changes only with `load`, which is a constant of its kind, so useLoad gets the
  // same loader on each render. Without a session riderId throws before anything is requested, and
  // a refusal becomes a failure, not an empty list.
  const records = useLoad(
    useCallback(async () => rowsIn(await load(await riderId())), [load]),
    tellFailure,
  );
  const { reload } = records;
  const change = useChange();
  const leave = useLeaveWithChoice();

  // Gives undefined for a kind without `remove`, which leaves its rows without a delete action.
  // The record's id is the key of the change, so a repeated tap on a pending deletion is not sent.
  // The server takes a list with each id between commas: 7 goes out as ",7,".
  const deletion = (id: Numeric) =>
    remove &&
    (() =>
      change(id, async () => remove(await riderId(), `,${id},`), {
        goOn(answer) {
          tellMessage(answer);
          return reload();
        },
        whenUnknown: reload,
      }));

  return (
    <ListPage title={title} rightView={form && <AddRecord form={form} onAdded={reload} />}>
      <Loaded of={records}>
        {(items) => (
          <View style={styles.list}>
            {items.map((item) => (
              <Row
                key={item.id}
                lines={lines(item)}
                onPress={() => leave(() => report(item))}
                onDelete={deletion(item.id)}
              />
            ))}
          </View>
        )}
      </Loaded>
    </ListPage>
  );
}

interface RowProps {
  lines: string[];
  onPress: () => void;
  /**
   * Where it is absent, the row is a plain button that can't be swiped.
   */
  onDelete?: () => Promise<void>;
}

function Row({ lines, onPress, onDelete }: RowProps) {
  // One set of props serves both kinds of row, so they look and read the same. The label joins the
  // lines into one phrase.
  const row = {
    label: lines.join('，'),
    onPress,
    style: styles.row,
    children: lines.map((text, index) => (
      <Text key={index} style={index === 0 ? styles.first : styles.further}>
        {text}
      </Text>
    )),
  };
  return (
    <View style={look.card}>
      {onDelete ? (
        <SwipeRow {...row} action={{ label: '删除', onPress: onDelete }} />
      ) : (
        <Button {...row} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: s(10) },
  row: { gap: s(4), paddingHorizontal: s(16), paddingVertical: s(14) },
  first: { fontSize: s(15), fontWeight: 'bold' },
  further: { fontSize: s(14), color: colors.secondaryText },
});
