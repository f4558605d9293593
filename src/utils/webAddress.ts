/** Scheme, host and port of an http or https address, as a browser reads them. Nothing for others. */
export function originOf(address: string | undefined): string | undefined {
  try {
    const { protocol, origin } = new URL(address ?? '');
    return protocol === 'http:' || protocol === 'https:' ? origin : undefined;
  } catch {
    return undefined;
  }
}

export const isWebAddress = (address: string | undefined): boolean => !!originOf(address);

/** Origins are compared whole: a longer host name, or one behind an "@", is somebody else. */
export const isAmong = (origins: readonly string[], address: string | undefined): boolean =>
  origins.some((origin) => origin === originOf(address));
