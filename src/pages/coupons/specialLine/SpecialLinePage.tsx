/*
 * Lists the lines by their way up and opens the one that is tapped. The list from the server is
 * passed on whole to openLine(), because formatLineList() drops the ways down, which getLinePair()
 * needs to give the next screen its switch targets. Between the tap and the navigation come the
 * two checks on the rider and a question to the server, and a later tap on a card outdates the
 * earlier one.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { rowsOf, successOf } from '@/api/answers';
import type { PremiumLine } from '@/api/premiumLine';
import { getPremiumLineInfo, getPremiumLineList } from '@/api/tickets';
import { LoginCheck } from '@/app/gates/LoginCheck';
import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { MyHeader } from '@/components/MyHeader';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { useLatest } from '@/utils/latest';
import { s } from '@/utils/scaleSize';

import { AuthCard } from './AuthCard';
import { EndStops, lineStyles, OfferTag, SectionTitle } from './lineParts';
import { formatLineList, getLinePair, type SpecialLineItem } from './specialLineItems';

/**
 * Kept outside the component so that useLoad gets the same function at each render.
 */
const loadLines = () => rowsOf(getPremiumLineList());

/** Only for a verified rider, and only a line that the server still knows. */
const openLine = (card: SpecialLineItem, lines: PremiumLine[], isCurrent: () => boolean) =>
  LoginCheck(() =>
    RealNameCheck(undefined, async () => {
      const { routeNo, lineStatus } = card;
      const answer = await successOf(getPremiumLineInfo({ lineNo: routeNo, lineStatus }));
      // Without data, or once another card has been tapped, the tap ends here and no screen is
      // opened.
      if (!answer?.data || !isCurrent()) return;
      // The card's own fields start the detail screen before its answer is there. A direction that
      // isn't in the list comes as null: with no way down, downLine is null and the switch there
      // shows a message instead.
      const params = { ...card, ...getLinePair(lines, routeNo) };
      routerHelper.navigate({ name: 'SpecialLineDetailPage', params });
    }),
  );

function LineCard({ line, onPress }: { line: SpecialLineItem; onPress: () => Promise<void> }) {
  const { lineName, tag, startStation, endStation, price } = line;
  // One label for the whole card, so it is read as a single button. An empty tag is filtered out
  // and leaves no double comma: a line X from A to B at 5 reads "X，A到B，5元".
  const spoken = [lineName, tag, `${startStation}到${endStation}`, `${price}元`];
  return (
    <Button label={spoken.filter(Boolean).join('，')} onPress={onPress} style={lineStyles.card}>
      <View style={lineStyles.row}>
        <Text style={styles.name}>{lineName}</Text>
        <OfferTag tag={tag} />
      </View>
      <View style={lineStyles.row}>
        <EndStops line={line} />
        <Text style={lineStyles.price}>¥ {price}</Text>
      </View>
    </Button>
  );
}

/** The lines that run beside the catalogue, each with a fare and a free coupon of its own. */
export function SpecialLinePage() {
  const lines = useLoad(loadLines);
  // begin() is called at the press itself, before the login check, so the order of the taps counts
  // and not how long each check takes.
  const taps = useLatest();
  return (
    <ScrollView style={styles.page} bounces={false} overScrollMode="never">
      <MyHeader leftIconType="white" style={styles.header} />
      <RemoteImage source={imgs.specialLine.banner} style={styles.banner} />
      <View style={styles.content}>
        <AuthCard />
        <SectionTitle text="专线路线" />
        <Loaded of={lines} none={null} small>
          {(all) =>
            formatLineList(all).map((line, at) => (
              <LineCard key={at} line={line} onPress={() => openLine(line, all, taps.begin())} />
            ))
          }
        </Loaded>
        <Text style={styles.more}>更多线路敬请期待</Text>
      </View>
    </ScrollView>
  );
}

/**
 * The header is absolute and takes no room, so the banner starts at the top of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  banner: { height: s(180), backgroundColor: '#e8646a' },
  content: { gap: s(12), padding: s(15) },
  name: { flex: 1, fontSize: s(17), fontWeight: 'bold' },
  more: { padding: s(8), fontSize: s(13), textAlign: 'center', color: colors.faintText },
});
