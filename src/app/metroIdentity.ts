import { confirmPhone, getSubwayToken } from '@/api/cardRelays';
import { SUCCESS } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import { showDialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { CGDTHelper } from '@/platform/CGDTHelper';
import { parseRecord } from '@/utils/parseRecord';

import { eventBus } from './eventBus';
import { store } from './store';

/** What the rider's metro account is bound to in place of the rider's own phone number. */
interface OtherBinding {
  phone: string;
  subwayIdBus: Numeric;
}

/** The SDK starts over with its next question. */
function giveUp(reason?: string): void {
  if (reason) toastUtil.fail(reason);
  CGDTHelper.cleanUserInfo();
}

const wantsToRebind = (phone: string) =>
  new Promise<boolean>((resolve) => {
    showDialog({
      title: '您已绑定其他账户',
      content: `您当前登录的账号所关联的地铁用户号已与其它手机号${phone}进行了绑定，是否更换为当前登录的账号进行关联，以便继续乘坐地铁`,
      buttons: [
        { text: '暂不使用', onPress: () => resolve(false) },
        { text: '确定更换', primary: true, onPress: () => resolve(true) },
      ],
    });
  });

async function offerRebinding({ phone, subwayIdBus }: Partial<OtherBinding>): Promise<void> {
  if (!phone || !subwayIdBus) return;
  const [userId, user] = await Promise.all([store.get('userId'), store.get('userInfo')]);
  if (!(await wantsToRebind(phone))) {
    eventBus.emit('onResultDTcard', { code: '9999' });
    return giveUp();
  }
  const change = { subwayIdBus, phone: user?.truePhone, oldPhone: phone, userId };
  const { code } = await confirmPhone(change);
  if (code === SUCCESS) eventBus.emit('onResultDTcard', { code: SUCCESS });
}

async function handOver(sessionToken: string): Promise<void> {
  const { code, data } = await getSubwayToken();
  const isSameRider = (await store.get('token')) === sessionToken;
  if (code !== SUCCESS || !isSameRider) return;

  if (data?.code === 200) {
    CGDTHelper.requestUserInfo(data.userId, data.token, (answer) => {
      if (answer.code !== SUCCESS) giveUp(answer.message);
    });
  } else if (data?.code === 7001) {
    await offerRebinding(parseRecord<OtherBinding>(data.message));
  }
}

let running = false;

/** Tells the metro SDK who the rider is. It asks in two ways at once: one run answers both. */
async function requestUserInfo(): Promise<void> {
  if (running) return;
  running = true;
  try {
    const token = await store.get('token');
    if (token) await handOver(token);
  } catch (error) {
    giveUp(error instanceof Error ? error.message : undefined);
  } finally {
    running = false;
  }
}

/** From now on the metro SDK gets an answer when it asks for the rider. */
export const registerUpdateUserInfoCallBack = (): void =>
  CGDTHelper.registerUpdateUserInfoCallBack(() => void requestUserInfo());
