import { settings } from '@/app/settings/settings';
import { ShareSheet } from '@/components/ShareSheet';
import type { WechatScene } from '@/platform/wechat/WechatSdk';
import { WechatHelper } from '@/platform/WechatHelper';

interface Props {
  url: string;
  title: string;
  /** For a chat; the rider's moments get none. */
  description: string;
  thumb?: string;
  backdropCloses?: boolean;
  onClose: () => void;
}

const CHAT = 0;

/** Shares an invitation's link. Mount it only while it is to show. */
export function InviteShareModal({ url, title, description, onClose, ...props }: Props) {
  const thumb = props.thumb || settings.campaignShareThumb;
  const share = (scene: WechatScene) =>
    void WechatHelper.shareWebpage(title, scene === CHAT ? description : '', thumb, url, scene);
  return (
    <ShareSheet visible onClose={onClose} onShare={share} backdropCloses={props.backdropCloses} />
  );
}
