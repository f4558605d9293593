/*
 * Title, motif and colours that the campaign kit uses for Goddess Day.
 */
import type { CampaignTheme } from '../kit/looks/CampaignTheme';

export const theme: CampaignTheme = {
  title: '女神节好礼',
  motif: 'blossoms',
  sky: '#B9498F',
  ground: '#FAE2F0',
  accent: '#A8327D',
  pale: '#FEF2F9',
  glow: '#FFD98F',
};
