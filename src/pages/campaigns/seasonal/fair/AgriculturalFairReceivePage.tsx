import { StyleSheet, View } from 'react-native';

import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { imgs } from '@/assets/imgs';
import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';
import { TakeStatus } from '@/missions/codes';
import { customDataOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Inset, Panel } from '../../kit/looks/Panel';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { CampaignLink } from '../../kit/looks/CampaignLink';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';
import { themes } from '../themes';

import type { BoxPrize } from './openBox';

const theme = { ...themes.fair, title: '领取盲盒' };

/**
 * Compared with sameCode, because a code may come as a number or as a string.
 */
const isRedeemed = ({ takeStatus }: BoxPrize) => sameCode(takeStatus, TakeStatus.collected);

const book = (uri: string) =>
  routerHelper.navigate({ name: 'WebViewPage', params: { uri, isHeader: true } });

/** Asks the server nothing: a newer state shows when the prize is opened again. */
export function AgriculturalFairReceivePage({
  route,
}: ScreenProps<{ prizeData?: BoxPrize } | undefined>) {
  // Opened without params, the page still draws, with placeholder texts and the faded box.
  const prize = route.params?.prizeData ?? {};
  // The address for booking tickets is part of the prize's custom data. Without it the link below
  // is left out.
  const { bUrl } = customDataOf<{ bUrl: string }>(prize);
  return (
    <CampaignPage theme={theme} scene={{ uri: imgs.AgriculturalFair.all_bg }}>
      <Panel title={prize.prizeName || '奖品'}>
        <Inset>
          <SquarePicture picture={prize.imgUrl || imgs.AgriculturalFair.blind_box} size={s(77)} />
          <WebViewHtmlView content={prize.prizeNotes || '奖品描述信息'} />
        </Inset>
        <Accent style={[texts.strong, texts.centred]}>
          {isRedeemed(prize) ? '已核销' : '未核销'}
        </Accent>
        <View style={styles.square}>
          <CodeContent {...prize} />
        </View>
        <Text style={[texts.note, texts.centred]}>盲盒款式随机，以现场实物为准</Text>
      </Panel>
      <Panel>
        <WebViewHtmlView content={prize.prizeRoleDesc || '奖品详细说明'} />
        {!!bUrl && (
          <CampaignLink
            label=">点击预约农交会门票<"
            name="点击预约农交会门票"
            onPress={() => book(bUrl)}
          />
        )}
      </Panel>
    </CampaignPage>
  );
}

/**
 * Picks one of three contents. The code needs both its data and a waiting prize, a redeemed prize
 * gets a thank-you, and whatever is left, such as a waiting prize without code data, gets the
 * faded box.
 */
function CodeContent(prize: BoxPrize) {
  // Number() lets '0' and 0 count alike, and a missing takeStatus is read as 0.
  if (prize.qrCodeData && Number(prize.takeStatus ?? 0) === TakeStatus.waiting) {
    return <QrCode text={prize.qrCodeData} size={s(300)} />;
  }
  if (isRedeemed(prize)) {
    return (
      <>
        <Text style={texts.strong}>奖品已核销</Text>
        <Text style={texts.note}>感谢您的参与</Text>
      </>
    );
  }
  return (
    <View style={styles.faded}>
      <SquarePicture picture={imgs.AgriculturalFair.blind_box} size={s(80)} />
    </View>
  );
}

/**
 * The square has a fixed size, so the page doesn't jump between the three contents. At 312 it
 * leaves a narrow margin round the code of 300.
 */
const styles = StyleSheet.create({
  square: {
    width: s(312),
    height: s(312),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(8),
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: s(12),
  },
  faded: { opacity: 0.3 },
});
