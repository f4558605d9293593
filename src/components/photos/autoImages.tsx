import { useState } from 'react';

import { markup } from '@/utils/markup';
import { s } from '@/utils/scaleSize';

import { WebViewHtmlView } from '../WebViewHtmlView';

import { useServerPicture } from './useServerPicture';

interface Props {
  source: { uri: string };
}

/** A picture by its address, as high as its proportions make it. */
export function MyAutoImageUrl({ source }: Props) {
  const [uri] = useState(source.uri);
  const { html } =
    markup`<div style="background-color: #859"><img src="${uri}" width="${s(340)}"></div>`;
  return <WebViewHtmlView content={html} />;
}

/** The same by its name on the server. A tap does nothing. */
export function MyAutoImageUrlBase64({ source }: Props) {
  const url = useServerPicture(source.uri);
  const { html } = markup`<img src="${url}" width="${s(344)}">`;
  return !!url && <WebViewHtmlView content={html} keepsPictures />;
}
