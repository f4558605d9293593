import type { ReactNode } from 'react';

import { useScreenLife } from '@/app/useScreenLife';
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
  const screen = useScreenLife();
  const receive = (text: string) => {
    const { action } = parseRecord<{ action: string }>(text);
    if (action === 'native_back_home') screen.goBack();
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
