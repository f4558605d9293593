/**
 * Answers the origin of the page itself, or an empty string where there is no location.
 */
export const serverOrigin = (): string => globalThis.location?.origin ?? '';
