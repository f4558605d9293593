/*
 * Title, motif and colours that the fortune campaign's screens are dressed in.
 */
import type { CampaignTheme } from '../kit/looks/CampaignTheme';

export const theme: CampaignTheme = {
  title: '新春集五福',
  motif: 'lanterns',
  sky: '#C41E24',
  ground: '#FCE4CF',
  accent: '#C0161D',
  pale: '#FFF4E8',
  glow: '#FFD27A',
};
