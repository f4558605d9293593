import { eventBus } from '@/app/eventBus';
import { toastUtil } from '@/components/overlay/toast';
import { OS } from '@/platform/os';

import { signedText, type SigningStyle } from './signingSequence';

/** The rider has come from a bus code, which waits below for its first channel. */
export const openingStyle: SigningStyle = {
  alreadySignedMs: 800,
  report(signed) {
    const tell = signed === 'wechat' && OS === 'ios' ? toastUtil.message : toastUtil.success;
    tell(signedText(signed));
    eventBus.emit('updataSign');
    if (signed === 'already' || signed === 'alipay') eventBus.emit('upDateSigned');
    eventBus.emit('changePayChannel');
  },
};
