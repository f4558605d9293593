/** What rich text from the server looks like where it says nothing itself. */
const styleOf = (fontIncrement: number) => `
body { display: flow-root; margin: 0; overflow-wrap: break-word; font: ${16 + fontIncrement}px/1.6 -apple-system, 'PingFang SC', 'Noto Sans CJK SC', sans-serif; }
body > :first-child { margin-top: 0; }
body > :last-child { margin-bottom: 0; }
img { max-width: 100%; height: auto; min-width: 100px; min-height: 20px; }
p { text-align: justify; }
table { max-width: 100%; border-collapse: collapse; }
td, th { padding: 4px 8px; border: 1px solid #cccccc; }
th { border-bottom-width: 2px; text-align: center; }
blockquote { margin: 10px 0; padding: 6px 10px; border-left: 8px solid #d0e5f2; background: #f1f1f1; }
code { padding: 2px 4px; border-radius: 3px; background: #f1f1f1; }
pre { overflow-x: auto; }
pre code { display: block; padding: 8px; }
ul, ol { margin: 10px 0; padding-left: 24px; }
`;

const VIEWPORT =
  'viewport-fit=cover,user-scalable=no, initial-scale=1.0, maximum-scale=1.0, minimum-scale=1.0';

/**
 * Runs in the page: tells the app the page's size, and what was tapped. The text's own scripts can
 * tell the app things too, but they come too late to read the seal that marks a rider's tap.
 */
const reporter = (seal: string) => `{
document.currentScript.remove();
const app = window.ReactNativeWebView;
const tell = (message) => {
  const text = JSON.stringify(message);
  if (app) app.postMessage(text);
  else parent.postMessage(text, '*');
};
const measure = () => {
  const { width, height } = document.body.getBoundingClientRect();
  tell({ width: Math.ceil(width), height: Math.ceil(height) });
};
addEventListener('DOMContentLoaded', () => new ResizeObserver(measure).observe(document.body));
// A browser runs no observers in a frame that lies below the screen's edge.
addEventListener('load', () => document.body.offsetWidth > 0 && measure());
addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  const images = [...document.images];
  const curIndex = images.indexOf(event.target);
  if (link) event.preventDefault();
  if (!event.isTrusted) return;
  if (link) tell({ link: link.href, seal: '${seal}' });
  else if (curIndex >= 0) tell({ urls: images.map(({ src }) => src), curIndex });
});
}`;

/** A whole page around a fragment of HTML. `fontIncrement` is the rider's own, as for every text. */
export const htmlDocument = (
  content: string,
  seal: string,
  fontIncrement = 0,
): string => `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="${VIEWPORT}">
<style>${styleOf(fontIncrement)}</style>
<script>${reporter(seal)}</script>
</head>
<body>${content}</body>
</html>`;
