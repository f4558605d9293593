/** These run code in the app or read the phone's files. */
const REFUSED = /^(javascript|data|file):/i;

/** Browsers skip these before they look at the scheme. */
const SKIPPED = /[\u0000-\u0020]/g;

/** Addresses come from servers: most may be opened, whatever their scheme, but not all. */
export const refusesAddress = (address: string): boolean =>
  REFUSED.test(address.replace(SKIPPED, ''));
