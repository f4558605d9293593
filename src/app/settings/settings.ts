import { serverOrigin } from '@/platform/serverOrigin';

import values from './development.json';

export type Settings = Omit<typeof values, 'bridgeOrigins'> & { bridgeOrigins: string[] };

/** An address that begins with "/" lies on the server that the app itself came from. */
function withOrigin<T>(value: T, origin: string): T {
  if (typeof value === 'string') return (value.startsWith('/') ? origin + value : value) as T;
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((member: unknown) => withOrigin(member, origin)) as T;
  const members = Object.entries(value).map(([key, member]) => [key, withOrigin(member, origin)]);
  return Object.fromEntries(members) as T;
}

/** What differs from one deployment to the next: addresses, keys, ids. */
export const settings: Settings = withOrigin(values, serverOrigin());
