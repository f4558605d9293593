import type { WebViewProps } from 'react-native-webview';

/**
 * Empties the storage of a site that was last opened for another rider. Storage without a mark is
 * left alone: the site is new, or has emptied it by itself since.
 */
const forgetOthers = (riderChanges: number) => `
try {
  if ((localStorage.getItem('appRider') || '${riderChanges}') !== '${riderChanges}') {
    localStorage.clear();
    if (indexedDB.databases) {
      indexedDB.databases().then((all) => all.forEach(({ name }) => indexedDB.deleteDatabase(name)));
    }
  }
  localStorage.setItem('appRider', '${riderChanges}');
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
