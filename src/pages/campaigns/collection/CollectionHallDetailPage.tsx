/*
 * Shows one honour card as a 3D model in a web page, with its name and facts laid over it. The
 * HTML is read first, and the card follows as a message once the page has loaded. Without a card
 * in the route's parameters only the header is left on the dark ground.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { HonourCard } from '@/api/missionRecords';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { HtmlPage, type PageHandle } from '@/components/html/HtmlPage';
import { useExtra } from '@/components/loaded/useExtra';
import { MyHeader } from '@/components/MyHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { CampaignsRoutes } from '../routes';

import { receivedLine } from './honourCards';
import { renderHTML } from './view/renderHTML';

const ignore = () => {};

/** A card that the rider has, turning in space. */
export function CollectionHallDetailPage({
  route,
}: ScreenProps<CampaignsRoutes['CollectionHallDetailPage']>) {
  const card = route.params?.item;
  return (
    <View style={styles.page}>
      <MyHeader leftIconType="circle" statusBarStyle="light-content" style={styles.header} />
      {card && <CardView card={card} />}
    </View>
  );
}

function CardView({ card }: { card: HonourCard }) {
  const page = useRef<PageHandle>(null);
  // Empty until the HTML has been read. The page is left out till then, and stays out if reading
  // gives nothing, while the facts show either way.
  const [html] = useExtra(renderHTML, '');
  // Posted from `onLoad` and no sooner: the page's own script sets up the listener for `set_view`,
  // so an earlier message could find nobody.
  const show = () => page.current?.post(JSON.stringify({ action: 'set_view', data: card }));
  return (
    <>
      {!!html && (
        <HtmlPage ref={page} html={html} title={card.name} onLoad={show} onMessage={ignore} />
      )}
      <View style={styles.facts} pointerEvents="none">
        <Text style={styles.name} role="heading">
          {card.name}
        </Text>
        <Text style={styles.fact}>{card.acquire}</Text>
        <Text style={styles.fact}>{receivedLine(card)}</Text>
        <Text style={styles.fact}>编号：{card.cardNo}</Text>
      </View>
    </>
  );
}

/**
 * `facts` lies over the page but lets touches through, so the card can be turned from there too.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#16161F' },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  facts: {
    position: 'absolute',
    left: s(24),
    right: s(24),
    bottom: s(48),
    alignItems: 'center',
    gap: s(6),
  },
  name: { fontSize: s(22), fontWeight: 'bold', textAlign: 'center', color: colors.surface },
  fact: { fontSize: s(14), textAlign: 'center', color: colors.surface },
});
