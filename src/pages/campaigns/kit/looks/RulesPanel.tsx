import type { ComponentProps } from 'react';

import { WebViewHtmlView } from '@/components/WebViewHtmlView';

import { Panel } from './Panel';

interface Props extends Pick<ComponentProps<typeof WebViewHtmlView>, 'onClickImg'> {
  html?: string | null;
  title?: string;
  /** A tap on a picture does nothing. */
  keepsPictures?: boolean;
}

const doNothing = () => {};

export const RulesPanel = ({ html, title = '活动规则', keepsPictures, onClickImg }: Props) => (
  <Panel title={title}>
    {!!html && (
      <WebViewHtmlView content={html} onClickImg={keepsPictures ? doNothing : onClickImg} />
    )}
  </Panel>
);
