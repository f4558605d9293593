import { createContext, useContext } from 'react';

import { colors } from '@/components/theme';

import type { CampaignTheme } from './CampaignTheme';

/** `CampaignPage` provides it. Outside of one, the kit's widgets wear the app's own red. */
export const Themed = createContext<CampaignTheme>({
  title: '',
  motif: '',
  sky: colors.primary,
  ground: colors.background,
  accent: colors.primary,
  pale: '#FBE9EA',
  glow: '#FFD58A',
});

export const useTheme = (): CampaignTheme => useContext(Themed);
