import dayjs from 'dayjs';
import { useCallback } from 'react';

import { getDefaultSkin } from '@/api/account';
import { dataOr } from '@/api/answers';
import { sameCode } from '@/api/numeric';
import type { Skin, UserSkin } from '@/api/skin';
import type { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import { useExtra } from '@/components/loaded/useExtra';

const FOR_A_TIME = 1;

const isOver = ({ configType, endTime }: UserSkin, now: number): boolean =>
  sameCode(configType, FOR_A_TIME) && !!endTime && now > dayjs(endTime).valueOf();

/** What the ride codes wear. The server is asked only where the phone knows no skin still valid. */
export async function loadSkin(now: number, isCurrent: () => boolean): Promise<UserSkin | null> {
  const stored = await store.get('defaultSkin');
  if (stored && !isOver(stored, now)) return stored;
  const skin = await dataOr(getDefaultSkin(), null);
  if (skin && isCurrent()) await store.save('defaultSkin', skin);
  return skin;
}

/** The pictures that the rider's ride codes wear. */
export function useSkin({ isOpen }: ScreenLife): Skin | undefined {
  const [worn] = useExtra(
    useCallback(() => loadSkin(Date.now(), isOpen), [isOpen]),
    null,
  );
  return worn?.tblSkinType ?? undefined;
}
