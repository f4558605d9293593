import { WebViewHtmlView } from '@/components/WebViewHtmlView';

/** The small print of a coupon or an activity; nothing where it has none. */
export const SmallPrint = ({ html }: { html?: string | null }) =>
  html ? (
    <WebViewHtmlView
      content={`<div style="color:#999999;font-size:14px">${html}</div>`}
      keepsPictures
    />
  ) : null;
