/*
 * Draws emblems and formats numbered rules for the seasonal campaigns. An emblem's name includes
 * the theme's sky colour, which keeps the same icon apart in differently coloured campaigns.
 */
import { medallion } from '../../../scripts/pictures/campaign';
import type { CampaignTheme } from '../../../src/pages/campaigns/kit/looks/CampaignTheme';
import { drawn } from '../drawn';

/** The address of an icon in a campaign's colours. */
export const emblemOf = (icon: string, theme: CampaignTheme): string =>
  drawn(`emblem-${theme.sky.slice(1)}-${icon}`, () => medallion(icon, theme));

export const rules = (...lines: string[]): string =>
  lines.map((line, at) => `<p style="font-size: 14px">${at + 1}. ${line}</p>`).join('');
