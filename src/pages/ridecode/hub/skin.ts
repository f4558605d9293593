import dayjs from 'dayjs';

import { getDefaultSkin } from '@/api/account';
import { dataOr } from '@/api/endpoint';
import { sameCode } from '@/api/numeric';
import type { UserSkin } from '@/api/skin';
import { store } from '@/app/store';

const FOR_A_TIME = 1;

const isOver = ({ configType, endTime }: UserSkin, now: number): boolean =>
  sameCode(configType, FOR_A_TIME) && !!endTime && now > dayjs(endTime).valueOf();

/** What the ride codes wear. The server is asked only where the phone knows no skin still valid. */
export async function loadSkin(now: number, counts: () => boolean): Promise<UserSkin | null> {
  const stored = await store.get('defaultSkin');
  if (stored && !isOver(stored, now)) return stored;
  const skin = await dataOr(getDefaultSkin(), null);
  if (skin && counts()) await store.save('defaultSkin', skin);
  return skin;
}
