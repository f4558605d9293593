import { toastUtil } from '@/components/overlay/toast';
import { hotUpdate, onDownloadProgress, type UpdateInfo } from '@/platform/hotUpdate';
import { notifications } from '@/platform/notifications';
import { OS } from '@/platform/os';
import { pause } from '@/utils/pause';
import { withTimeout } from '@/utils/withTimeout';

import { settings } from '../settings/settings';

import { isSigned } from './isSigned';
import { progressTeller } from './progressTeller';

const CHECK_LIMIT_MS = 5000;

/** How long the rider can read what comes next. */
const NOTICE_MS = 400;

export interface UpdateCheck {
  hasUpdate: boolean;
  info?: UpdateInfo;
}

const { publicKey, [OS]: app } = settings.hotUpdate;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

async function confirmLastUpdate(): Promise<void> {
  if (await hotUpdate.isFirstRun()) {
    await hotUpdate.confirm();
    console.log('更新完成');
  } else if (await hotUpdate.isRolledBack()) {
    console.log('更新已回滚');
  }
}

/** The downloaded code may do all that the app may do, so it has to be the operator's. */
async function checkPackage(version: string, { signature = '' }: UpdateInfo): Promise<void> {
  const digest = await hotUpdate.digest(version);
  if (!isSigned(digest, signature, publicKey)) throw new Error('安装包签名不正确');
}

let updating = false;

export const appUpdate = {
  /** Looks for newer code and, when there is some, starts to fetch it. `asked`: by the rider. */
  async checkUpdate(asked = false): Promise<UpdateCheck> {
    confirmLastUpdate().catch((error: unknown) => console.warn('更新确认失败:', messageOf(error)));
    try {
      const info = await withTimeout(hotUpdate.check(app.appKey), CHECK_LIMIT_MS, '请求超时');
      if (info?.update) {
        toastUtil.message('发现有新版本更新!');
        void pause(NOTICE_MS).then(() => appUpdate.pushyDoUpdate(info));
        return { hasUpdate: true, info };
      }
      if (asked) toastUtil.message('没有新版本！');
    } catch (error) {
      console.warn('更新检查失败:', messageOf(error));
    }
    return { hasUpdate: false };
  },

  /** Downloads an update and restarts the app's code on it. */
  async pushyDoUpdate(info: UpdateInfo): Promise<void> {
    if (updating) return;
    updating = true;
    const progress = onDownloadProgress(progressTeller());
    try {
      const version = await hotUpdate.download(info);
      await checkPackage(version, info);
      toastUtil.success('下载完毕，准备重启更新！');
      await pause(NOTICE_MS);
      // The phone would go on with a service that the new code knows nothing of.
      await notifications.stopService();
      await hotUpdate.switchTo(version);
    } catch (error) {
      toastUtil.fail(`更新失败:${messageOf(error)}`);
    } finally {
      progress.remove();
      updating = false;
    }
  },
};
