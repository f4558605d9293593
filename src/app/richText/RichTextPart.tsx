import { Loaded } from '@/components/loaded/Loaded';
import type { Loadable } from '@/components/loaded/useLoad';
import { WebViewHtmlView } from '@/components/WebViewHtmlView';

interface Props {
  /** HTML */
  of: Loadable<string>;
  maxHeight?: number;
  /** A tap on a picture does nothing. */
  keepsPictures?: boolean;
}

/** A text of the operator's within a page, which works without it. */
export const RichTextPart = ({ of, ...view }: Props) => (
  <Loaded of={of} small>
    {(html) => !!html && <WebViewHtmlView {...view} content={html} />}
  </Loaded>
);
