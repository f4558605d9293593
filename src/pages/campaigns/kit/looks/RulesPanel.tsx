import { WebViewHtmlView } from '@/components/WebViewHtmlView';

import { Panel } from './Panel';

interface Props {
  html?: string | null;
  title?: string;
  /** A tap on a picture does nothing. */
  keepsPictures?: boolean;
}

/** Nothing without a text. */
export const RulesPanel = ({ html, title = '活动规则', keepsPictures }: Props) =>
  !!html && (
    <Panel title={title}>
      <WebViewHtmlView content={html} keepsPictures={keepsPictures} />
    </Panel>
  );
