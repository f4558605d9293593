/*
 * Shows the rider's points over a background picture, with the log of changes in a panel below and
 * the rules in a modal. Points, rules and log are loaded separately, so each can arrive or fail
 * without the others. Reloading the list refreshes log and points together but leaves the rules
 * alone. The button in the header only switches the modal on; the modal switches itself off
 * through closeShare.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { listIn, successOf } from '@/api/answers';
import { askPointsRules } from '@/api/askPointsRules';
import { getListpointlog, type PointsLogEntry } from '@/api/points';
import { imgs } from '@/assets/imgs';
import { Icon } from '@/components/Icon';
import { useExtra } from '@/components/loaded/useExtra';
import { useLoad } from '@/components/loaded/useLoad';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { RulesHtmlModal } from '@/components/RulesHtmlModal';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { loadPoints } from '../loadPoints';
import { looks } from '../parts/looks';

/**
 * Goes both to the request and to usePages, which must agree on how long a full page is.
 */
const PAGE_SIZE = 999;

async function loadLog(current: number): Promise<PointsLogEntry[] | undefined> {
  const answer = await successOf(getListpointlog({ page: { current, size: PAGE_SIZE } }));
  // Keeps a failure apart from an empty log: without a successful answer this returns undefined,
  // otherwise the list found in the records.
  return answer && listIn(answer.data?.records);
}

/**
 * Only the first 'T' is replaced, the one between date and time, and an entry without a time
 * leaves that line empty. The function stands outside the component, so the list gets the same one
 * at each render.
 */
const renderEntry = ({ des, modifyTime, points }: PointsLogEntry) => (
  <View style={styles.entry} accessible>
    <View style={looks.lines}>
      <Text style={looks.name}>{des}</Text>
      <Text style={looks.note}>{modifyTime?.replace('T', ' ')}</Text>
    </View>
    <Text style={looks.title}>{points}</Text>
    <Mark source={imgs.integral.integralIcon} width={s(18)} />
  </View>
);

/** The rider's points, and where they have come from and gone. */
export function IntegralDetails() {
  // undefined until the points are known, which is drawn as '--'; a true 0 is drawn as 0.
  const [myPoints, reloadPoints] = useExtra(loadPoints, undefined);
  // The modal is handed this whole load state, not just the text, so it can tell rules that are
  // there from rules that are not.
  const rules = useLoad(askPointsRules);
  const [showsRules, setShowsRules] = useState(false);
  // The log's own reload covers only the log, which is why the list below is given the joint one
  // in its place.
  const log = usePages(loadLog, { pageSize: PAGE_SIZE });
  // The log tells why the points are what they are: both are asked for together.
  const reload = async () => void (await Promise.all([reloadPoints(), log.reload()]));

  // Made up front as an element, because the header takes its right side as a finished view.
  const rulesButton = (
    <Icon
      source={imgs.integral.rules}
      label="积分规则"
      onPress={() => setShowsRules(true)}
      width={s(62)}
      height={s(24)}
      style={styles.rules}
    />
  );
  // The picture comes first and is positioned absolutely, so the header, the balance and the panel
  // are drawn over it. In the pages given to the list, `reload` follows the spread so that it
  // replaces the log's own.
  return (
    <View style={styles.page}>
      <Image source={imgs.integral.detailsBG} style={styles.ground} />
      <MyHeader
        title="积分明细"
        titleStyle={styles.white}
        leftIconType="white"
        statusBarStyle="light-content"
        rightView={rulesButton}
      />
      <View style={styles.balance} accessible>
        <Text style={[looks.text, styles.white]}>我的积分</Text>
        <Text style={[styles.points, styles.white]}>{myPoints ?? '--'}</Text>
      </View>
      <View style={styles.panel}>
        <PagedList
          pages={{ ...log, reload }}
          keyOf={(_, at) => String(at)}
          renderRow={renderEntry}
        />
      </View>
      <RulesHtmlModal
        shareVisible={showsRules}
        closeShare={() => setShowsRules(false)}
        text={rules}
      />
    </View>
  );
}

/**
 * The picture has a fixed height, and `overflow` on the page cuts off what reaches beyond a
 * shorter screen. On the panel it clips the rows to the rounded corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.primary },
  ground: { position: 'absolute', width: '100%', height: s(667) },
  white: { color: colors.surface },
  rules: { marginRight: s(12) },
  balance: { minHeight: s(144), justifyContent: 'center', gap: s(4), paddingHorizontal: s(24) },
  points: { fontSize: s(40), fontWeight: 'bold' },
  panel: {
    flex: 1,
    borderTopLeftRadius: s(16),
    borderTopRightRadius: s(16),
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  entry: {
    ...looks.row,
    gap: s(6),
    marginHorizontal: s(20),
    paddingVertical: s(14),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
});
