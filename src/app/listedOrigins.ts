import { isAmong, originOf } from '@/utils/webAddress';

import { settings } from './settings/settings';

const sites = [settings.gateway, ...Object.values(settings.pages), ...settings.bridgeOrigins];

/** Whose pages are told who the rider is, and may ask the app for something. */
export const listedOrigins: readonly string[] = [
  ...new Set(sites.flatMap((site) => originOf(site) ?? [])),
];

export const isListed = (address: string | undefined): boolean => isAmong(listedOrigins, address);
