import { wasRefused } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { submitAdvice, type FeedbackType } from '@/api/universal';
import { myConfig } from '@/app/config';
import { store } from '@/app/store';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { uploadPhoto, type PhotoUse } from '@/components/photos/uploadPhoto';
import { Observed } from '@/utils/Observed';

interface Fields {
  type?: FeedbackType;
  advice: string;
  phone: string;
  /** The photos' names on the server, in the order of their uploads. */
  filesUrl: string[];
}

const feedbackPhoto: PhotoUse = {
  address: `${myConfig.request.baseUrl}/user/v1/uploadImage`,
  camera: { quality: 0.5 },
  library: { quality: 0.5, longestSide: 700 },
};

const blank: Fields = { type: undefined, advice: '', phone: '', filesUrl: [] };

export const ownPhone = async (): Promise<string> => (await store.get('userInfo'))?.loginName ?? '';

/** The feedback being written. It outlives a change of tab. */
export class Draft extends Observed<Fields> {
  constructor() {
    super(blank);
  }

  async begin(): Promise<void> {
    this.set({ ...blank, phone: await ownPhone() });
  }

  async addPhoto(): Promise<void> {
    const name = await uploadPhoto<string>(feedbackPhoto);
    if (name) this.set({ filesUrl: [...this.current().filesUrl, name] });
  }

  /**
   * Tells whether the server has it, or may have it: after a lost answer the rider sees the history
   * before the same is sent again. Once it is taken, the next one begins.
   */
  async submit(): Promise<boolean> {
    const { type, advice, phone, filesUrl } = this.current();
    if (!type || !advice) {
      toastUtil.message(type ? '请输入宝贵建议' : '请选择反馈类型');
      return false;
    }
    const call = submitAdvice({ advice, phone, filesUrl: filesUrl.join(','), feedBackId: type.id });
    try {
      const { code } = await withProgress('请稍后', call);
      if (code !== SUCCESS) return !code;
    } catch (failure) {
      return !wasRefused(failure);
    }
    toastUtil.success('提交成功');
    await this.begin();
    return true;
  }
}
