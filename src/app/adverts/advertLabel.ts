import type { Advert } from '@/api/adverts';

/** What a blind rider hears of an advert's picture. */
export const advertLabel = ({ material }: Advert): string => material?.advertName || '广告';
