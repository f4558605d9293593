/*
 * Loads the address of a picture and offers it through `ShareSheet`, whose targets stay disabled
 * until a non-empty address is there. The chosen scene then goes to WeChat together with that
 * address.
 */
import { dataOr } from '@/api/answers';
import { getShareImg } from '@/api/invitations';
import { WechatHelper } from '@/platform/WechatHelper';

import { useExtra } from './loaded/useExtra';
import { ShareSheet } from './ShareSheet';

interface Props {
  shareVisible: boolean;
  closeShare: () => void;
}

/**
 * An answer without a `url` becomes '', which keeps the targets disabled.
 */
const loadAddress = async () => (await dataOr(getShareImg(), {})).url ?? '';

/** Shares the operator's picture. Its address is asked for once for each mounting. */
export function ShareImageModal({ shareVisible, closeShare }: Props) {
  const [imageUrl] = useExtra(loadAddress, '');
  return (
    <ShareSheet
      visible={shareVisible}
      disabled={!imageUrl}
      onClose={closeShare}
      onShare={(scene) => void WechatHelper.shareImage({ imageUrl, scene })}
    />
  );
}
