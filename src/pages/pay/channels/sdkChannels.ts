import { sameCode, type Numeric } from '@/api/numeric';
import type { ScreenLife } from '@/app/ScreenLife';
import { CGDTHelper } from '@/platform/CGDTHelper';
import type { MetroAnswer, MetroChannel } from '@/platform/metro/MetroSdk';
import type { QiyuanChannels } from '@/platform/qiyuan/QiyuanSdk';
import { sdkAnswer } from '@/platform/sdkAnswer';

export const QIYUAN_CHANNEL = '岐原行-微信';

/** For a channel of the metro or of the district card; none is not signed. */
export const isSdkChannelSigned = (channel?: { signState: Numeric }): boolean =>
  !!channel && !sameCode(channel.signState, 0);

/** An answer without channels is unsigned, as that to a refused session. */
export const isQiyuanSigned = (channels: QiyuanChannels | null | undefined): boolean =>
  typeof channels === 'object' && !!channels?.channelsInfo?.[0]?.signType;

/** Nothing where they could not be read. */
export const askMetroChannels = async (): Promise<MetroChannel[] | undefined> =>
  (await sdkAnswer<MetroAnswer<MetroChannel[]>>(CGDTHelper.getAllPayChannelList))?.data;

/**
 * For an SDK that leads the rider through Alipay itself. Its answer may never come: the rider's return
 * to the app ends the wait, too.
 */
export const untilBack = (screen: ScreenLife, signing: Promise<void>): Promise<void> =>
  Promise.race([signing, screen.returned()]);
