import { assetText } from '@/platform/assetText';

const HEAD = `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no" />
<style>
  html, body { height: 100%; margin: 0; overflow: hidden }
  body { background: no-repeat 0 0 / 100% 100% }
</style>
<body>`;

/**
 * The page of a card's view, the same for every card. Its script is too big to be part of the app's
 * own: `scripts/writeCardViewScript.js` makes it a file that is read when the view opens.
 */
export async function renderHTML(): Promise<string | undefined> {
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- It exists once Metro has started.
    const script = await assetText(require('./cardViewScript.txt'));
    return `${HEAD}<script type="module">${script}</script></body></html>`;
  } catch (error) {
    console.warn('The view of the card could not be read', error);
    return undefined;
  }
}
