import { useRef, type ReactNode } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenFocus } from '@/app/useScreenFocus';
import { HostedPage } from '@/components/hosted/HostedPage';
import { LoadingView } from '@/components/LoadingView';
import { parseRecord } from '@/utils/parseRecord';

interface Props {
  /** Without one, the screen says that the link can't be opened. */
  uri?: string;
  title: string;
  failureHeader?: ReactNode;
}

/** An operator's page that is told nothing, and may only ask to be left. */
export function CampaignWebPage({ uri = '', title, failureHeader }: Props) {
  const isOnTop = useScreenFocus();
  const hasLeft = useRef(false);

  const receive = (text: string) => {
    const { action } = parseRecord<{ action: string }>(text);
    if (action !== 'native_back_home' || hasLeft.current || !isOnTop) return;
    hasLeft.current = true;
    routerHelper.goBack();
  };

  return (
    <HostedPage
      uri={uri}
      title={title}
      onMessage={receive}
      failureHeader={failureHeader}
      placeholder={<LoadingView title="加载中..." />}
    />
  );
}
