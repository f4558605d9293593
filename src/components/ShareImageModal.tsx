import { useEffect } from 'react';

import { dataOr } from '@/api/endpoint';
import { getShareImg } from '@/api/invitations';
import { WechatHelper } from '@/platform/WechatHelper';
import { useLoaded } from '@/utils/useLoaded';

import { ShareSheet } from './ShareSheet';

interface Props {
  shareVisible: boolean;
  closeShare: () => void;
}

const loadAddress = async () => (await dataOr(getShareImg(), {})).url ?? '';

/** Shares the operator's picture. Its address is asked for once for each mounting. */
export function ShareImageModal({ shareVisible, closeShare }: Props) {
  const [imageUrl, load] = useLoaded(loadAddress, '');
  useEffect(load, [load]);
  return (
    <ShareSheet
      visible={shareVisible}
      disabled={!imageUrl}
      onClose={closeShare}
      onShare={(scene) => void WechatHelper.shareImage({ imageUrl, scene })}
    />
  );
}
