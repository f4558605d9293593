/**
 * In the browser build, what a page would open in a new window is a link like any other. A page of
 * another origin can't be reached for this.
 */
export function keepToOneWindow(page: Window, follow: (address: string) => void): void {
  try {
    page.open = (address = '') => {
      follow(new URL(address, page.location.href).href);
      return null;
    };
    page.addEventListener('click', (event) => {
      const link = (event.target as Element).closest<HTMLAnchorElement>('a[target="_blank"]');
      if (!link) return;
      event.preventDefault();
      follow(link.href);
    });
  } catch {}
}
