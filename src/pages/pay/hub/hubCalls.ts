import { SUCCESS } from '@/api/envelope';
import type { ScreenLife } from '@/app/ScreenLife';
import { qiyuanSession } from '@/codes/qiyuanSession';
import { CGDTHelper } from '@/platform/CGDTHelper';
import type { MetroChannel, MetroStatus } from '@/platform/metro/MetroSdk';
import { sdkAnswer } from '@/platform/sdkAnswer';

import { districtChannels } from '../channels/districtChannels';
import { askMetroChannels, isQiyuanSigned, untilBack } from '../channels/sdkChannels';
import { signingSequence } from '../channels/signingSequence';

/** None for a rider who has not opened the metro's code; nothing where the SDK did not say. */
export async function askMetro(): Promise<MetroChannel[] | undefined> {
  const status = await sdkAnswer<MetroStatus>(CGDTHelper.queryQrCodeStatus);
  if (status?.code !== SUCCESS) return undefined;
  return status.IsOpened ? askMetroChannels() : [];
}

/** What the hub asks and does for as long as it is open, whichever city is on view. */
export function hubCalls(screen: ScreenLife) {
  const district = districtChannels(screen);
  const partner = qiyuanSession();

  async function signDistrict(reload: () => unknown): Promise<void> {
    if (await district.sign()) reload();
  }

  return {
    ...signingSequence(screen, 'hub'),
    askDistrict: () => district.read(true),
    signDistrict: (reload: () => unknown) => untilBack(screen, signDistrict(reload)),
    askQiyuan: async () => isQiyuanSigned((await partner.open(screen.isOpen)).channels),
  };
}

export type HubCalls = ReturnType<typeof hubCalls>;
