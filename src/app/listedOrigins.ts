import { isAmong, originOf } from '@/utils/webAddress';

import { settings } from './settings/settings';

const sites = [settings.gateway, ...Object.values(settings.pages), ...settings.bridgeOrigins];

const listed = [...new Set(sites.flatMap((site) => originOf(site) ?? []))];

/** Whose pages are told who the rider is, and may ask the app for something. */
export const listedOrigins: readonly string[] = listed;

/**
 * For a lottery, prize or questionnaire page of the operator's own, at the address that its server has
 * given. Never for one from an advert, a screen's params or a link: anybody could stand there.
 */
export function listOrigin(address: string): void {
  const origin = originOf(address);
  if (origin && !listed.includes(origin)) listed.push(origin);
}

export const isListed = (address: string | undefined): boolean => isAmong(listedOrigins, address);
