/*
 * Supplies one campaign's title, motif and colours as plain data.
 */
import type { CampaignTheme } from '../kit/looks/CampaignTheme';

export const theme: CampaignTheme = {
  title: '暖冬打卡',
  motif: 'snowflake',
  sky: '#3A76B4',
  ground: '#D9EBF8',
  accent: '#C2481C',
  pale: '#F1F7FC',
  glow: '#FFE0A8',
};
