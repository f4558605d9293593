/*
 * Title, motif and colours that the campaign kit uses for green travel.
 */
import type { CampaignTheme } from '../kit/looks/CampaignTheme';

export const theme: CampaignTheme = {
  title: '绿色出行季',
  motif: 'filled/leaf',
  sky: '#2B8A46',
  ground: '#E1F3DF',
  accent: '#217A3A',
  pale: '#F0F9EE',
  glow: '#D5EE8C',
};
