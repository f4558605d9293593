import { text, type Answer, type Request } from '../exchange';

/** The app draws no header over most pages: they bring their own way back. */
const LEAVE = `
const text = JSON.stringify({ action: 'native_back_home' });
window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');`;

/** Any page of the operator or of a partner: it tells its address. */
export const page = ({ path }: Request): Answer =>
  text(`<!doctype html>
<html lang="zh-CN">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>澈港公交</title>
  <body style="margin: 24px; font-family: sans-serif; color: #333">
    <h1 style="font-size: 20px; color: #c7000a">澈港公交</h1>
    <p style="overflow-wrap: anywhere">${path.replace(/[<&]/g, '')}</p>
    <button onclick="${LEAVE}" style="padding: 10px 24px; font: inherit">回到首页</button>
  </body>
</html>`);
