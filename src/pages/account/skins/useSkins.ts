import { useCallback, useEffect, useState } from 'react';

import { getUserSkinList } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { UserSkin } from '@/api/skin';
import { skinInUse } from '@/codes/skins/holding';
import { wearSkin } from '@/codes/skins/wearSkin';
import { useLatest } from '@/utils/latest';

/** Nothing when the server did not answer. */
async function loadSkins(): Promise<UserSkin[] | undefined> {
  try {
    const { code, data } = await getUserSkinList();
    return code === SUCCESS ? (data ?? []) : undefined;
  } catch {
    return undefined;
  }
}

/** The rider's skins, and the one picked among them, which the ride codes wear only once applied. */
export function useSkins() {
  /** None before the first answer. */
  const [skins, setSkins] = useState<UserSkin[]>();
  const [picked, pick] = useState<UserSkin>();
  const latest = useLatest();

  const load = useCallback(() => {
    const counts = latest.begin();
    void loadSkins().then((loaded) => {
      if (!counts()) return;
      setSkins((shown = []) => loaded ?? shown);
      if (loaded) pick(skinInUse(loaded));
    });
  }, [latest]);
  useEffect(load, [load]);

  const apply = async (skin: UserSkin) => {
    if (await wearSkin(skin)) load();
  };

  return { skins, picked, pick, apply };
}
