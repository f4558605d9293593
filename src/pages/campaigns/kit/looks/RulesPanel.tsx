import type { ComponentProps } from 'react';

import { WebViewHtmlView } from '@/components/WebViewHtmlView';

import { Panel } from './Panel';

interface Props extends Pick<ComponentProps<typeof WebViewHtmlView>, 'onClickImg'> {
  html?: string | null;
}

export const RulesPanel = ({ html, onClickImg }: Props) => (
  <Panel title="活动规则">
    {!!html && <WebViewHtmlView content={html} onClickImg={onClickImg} />}
  </Panel>
);
