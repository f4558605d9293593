import { SUCCESS } from '@/api/envelope';
import { upgradeVersion } from '@/api/universal';
import { showDialog } from '@/components/overlay/dialog';
import { device } from '@/platform/device';
import { OS } from '@/platform/os';
import { splashScreen } from '@/platform/splashScreen';

import { openOrTell } from '../openOrTell';

/** Where the newer version lies that this one has to give way to, if there is one. */
async function newerVersion(): Promise<string | null | undefined> {
  try {
    const version = await device.version();
    const { code, data } = await upgradeVersion({
      systemApp: OS === 'ios' ? 2 : 1,
      version: version === '2.1.0.0' ? '2.1.0' : version,
    });
    return code === SUCCESS ? data?.apkAddress : undefined;
  } catch {
    return undefined;
  }
}

let isHeld = false;

/** Whether the app may go on. Once the server has refused this version, nothing does any more. */
export async function UpVersion(): Promise<boolean> {
  const address = await newerVersion();
  if (isHeld) return false;
  if (!address) return true;
  isHeld = true;
  splashScreen.hide();
  // No gate dialog: those give way to the next one, and this one stays for good.
  showDialog({
    title: '版本更新',
    content: '为了您在APP中能有更好的使用体验，请及时进行版本更新，否则将影响您的正常使用！',
    buttons: [
      {
        text: '现在就去',
        primary: true,
        staysOpen: true,
        onPress: () => openOrTell(address),
      },
    ],
  });
  return false;
}
