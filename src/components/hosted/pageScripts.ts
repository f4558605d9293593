/*
 * The only scripts that carry a value, which stands in them as JSON. Any page may be the one that
 * runs them, so nothing that a page can replace is called before it has told where it is.
 */

/**
 * Hands the text over if the page is from one of these origins. The page itself is asked, as the web
 * view also tells addresses that were only asked for.
 */
export function deliver(text: string, origins: readonly string[], os: string): string {
  const places = origins.map((origin) => `location.origin === ${JSON.stringify(origin)}`);
  // Where pages have always listened for it.
  const listener = os === 'android' ? 'document' : 'window';
  return `if (${places.join(' || ') || false}) {
  ${listener}.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }));
}
true;`;
}

/** As if the rider had tapped a link in the page. */
export const goTo = (address: string): string =>
  `location.assign(${JSON.stringify(address)});\ntrue;`;
