/*
 * Draws the passengers of a ride and the boarding code of the chosen one. The decisions lie in
 * `boardingCode`, which sends changes of the view through `draw`; `useCode` hands the page the
 * view together with `tap` and `refresh`. Chips and button only call these two, and `Area` turns
 * the resulting state into a code, a cover, a mark or a line of text.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { UserPlan } from '@/api/driverlessRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { CoveredCode } from '@/codes/CoveredCode';
import { useCode } from '@/codes/useCode';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { MyHeader } from '@/components/MyHeader';
import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { routeOf } from '../reservations/routeOf';
import { ChoiceChip } from '../shared/ChoiceChip';
import { EndRows } from '../shared/EndRows';
import { look, tints } from '../shared/look';
import { formatIdCard, readName } from '../shared/person';
import { placeholders } from '../shared/placeholders';

import {
  boardingCode,
  type BoardingParams,
  type BoardingView,
  type CodeArea,
} from './boardingCode';

/**
 * Used for the code, its cover and the height of the area around them, so the page doesn't jump
 * when one state follows another.
 */
const SIDE = s(300);
/**
 * What is drawn before `boardingCode` reports anything: no chips, and the loading text.
 */
const FIRST: BoardingView = { entries: [], area: 'loading' };

export function SelectQRcodePage({ route }: ScreenProps<BoardingParams | undefined>) {
  // The screen may be opened without parameters. The type is then undefined, which `boardingCode`
  // answers with 'unusable' when it loads.
  const params = route.params ?? {};
  // `chosen` is one of the objects in `entries`, which is why a chip can be marked by comparing
  // identity. A copied entry would leave every chip unmarked.
  const { entries, chosen, area, tap, refresh } = useCode(
    (screen, draw) => boardingCode(params, screen, draw),
    FIRST,
  );
  return (
    <View style={look.page}>
      <MyHeader title="我的预约" />
      <ScrollView contentContainerStyle={[look.cards, styles.content]}>
        {params.type === 'starting' && !!params.orderData && <Ride plan={params.orderData} />}
        <View style={[look.card, styles.card]}>
          <Text style={[look.title, styles.centred]} role="heading">
            请选择乘车人，扫码成功后上车
          </Text>
          <ScrollView
            horizontal
            role="radiogroup"
            aria-label="乘车人"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.chips}
          >
            {entries.map((entry) => (
              <ChoiceChip
                key={entry.takeUserId}
                title={readName(entry.userName) || placeholders.person}
                below={formatIdCard(entry.idCard || entry.idCardNo) || placeholders.person}
                checked={entry === chosen}
                tint={tints.blue}
                onPress={() => tap(entry)}
              />
            ))}
          </ScrollView>
          <View style={styles.area} aria-live="polite">
            <Area area={area} />
          </View>
          {area !== 'boarded' && (
            <Button label="刷新二维码" onPress={refresh} style={[look.row, styles.refresh]}>
              <Mark source={imgs.aiBus.sx} width={s(16)} />
              <Text style={styles.link}>刷新二维码</Text>
            </Button>
          )}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The name goes into the heading, and whatever else `routeOf` returns is passed on to `EndRows`.
 */
function Ride({ plan }: { plan: UserPlan }) {
  const { name, ...ends } = routeOf(plan);
  return (
    <View style={look.card}>
      <View style={[look.row, styles.head]}>
        <Text style={look.title}>{name}</Text>
        <Text style={look.detail}>{formatTime(plan.beginTime, 'YYYY年MM月DD日 HH:mm')}</Text>
      </View>
      <EndRows {...ends} />
    </View>
  );
}

/**
 * The last line serves the two states left over, 'loading' and 'unusable'. A new state added to
 * `CodeArea` needs its own branch above it, or it would read as a failure.
 */
function Area({ area }: { area: CodeArea }) {
  // A hex to draw is the one state that is an object; the others are plain strings.
  if (typeof area === 'object') return <QrCode hex={area.hex} size={SIDE} />;
  if (area === 'veiled')
    return <CoveredCode text="znjs" size={SIDE} reason="乘车码于上车前10分钟显示" />;
  if (area === 'boarded')
    return (
      <>
        <Mark source={imgs.aiBus.code_yhx} width={s(140)} />
        <Text style={look.title}>已核销</Text>
      </>
    );
  return <Text style={look.detail}>{area === 'loading' ? '二维码加载中' : '获取二维码失败'}</Text>;
}

const styles = StyleSheet.create({
  content: { paddingTop: 0 },
  head: { flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 0 },
  card: { paddingBottom: 0 },
  centred: { textAlign: 'center' },
  chips: { flexGrow: 1, justifyContent: 'center', gap: s(8) },
  area: { height: SIDE, alignItems: 'center', justifyContent: 'center', gap: s(16) },
  refresh: { alignSelf: 'center', minHeight: s(44), marginTop: -s(8) },
  link: { fontSize: s(14), color: tints.deepBlue },
});
