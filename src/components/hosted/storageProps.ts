import type { WebViewProps } from 'react-native-webview';

/**
 * Empties the storage of a site that was last opened for another rider. The page's own scripts may
 * have read it before, so the page starts again, and what it stores on its way out goes too. Storage
 * without a mark is left alone: the site is new, or has emptied it by itself since.
 */
const forgetOthers = (riderChanges: number) => `
try {
  const rider = '${riderChanges}';
  const mark = () => localStorage.setItem('appRider', rider);
  const empty = () => {
    localStorage.clear();
    mark();
  };
  if ((localStorage.getItem('appRider') || rider) === rider) mark();
  else {
    empty();
    addEventListener('pagehide', empty);
    const startAgain = () => location.reload();
    const forget = (all) => all.forEach(({ name }) => indexedDB.deleteDatabase(name));
    if (indexedDB.databases) indexedDB.databases().then(forget).then(startAgain, startAgain);
    else startAgain();
  }
} catch (error) {}
true;`;

/**
 * What keeps a page from showing one rider what it stored for another. An iPhone's store can't be
 * emptied, so it stays the first rider's, and later ones get one that ends with the web view.
 * Android has no such second store, and each site's storage can only be reached from its own pages.
 */
export function storageProps(
  os: string,
  isPrivate: boolean,
  riderChanges: number | undefined,
): Pick<WebViewProps, 'incognito' | 'injectedJavaScriptBeforeContentLoaded'> {
  if (os === 'ios') return { incognito: isPrivate || riderChanges !== 0 };
  if (riderChanges === undefined) return {};
  return { injectedJavaScriptBeforeContentLoaded: forgetOthers(riderChanges) };
}
