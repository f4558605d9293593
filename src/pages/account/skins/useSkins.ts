import { useCallback, useEffect, useState } from 'react';

import { getDefaultSkin, getUserSkinList, switchSkin } from '@/api/account';
import { dataOr } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import type { UserSkin } from '@/api/skin';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { useLatest } from '@/utils/latest';

import { skinInUse } from './holding';

/** Nothing when the server did not answer. */
async function loadSkins(): Promise<UserSkin[] | undefined> {
  try {
    const { code, data } = await getUserSkinList();
    return code === SUCCESS ? (data ?? []) : undefined;
  } catch {
    return undefined;
  }
}

/** Tells whether the rider now has that skin in use. */
async function applySkin({ skinType }: UserSkin): Promise<boolean> {
  try {
    const { code } = await switchSkin({ skinType });
    return code === SUCCESS;
  } catch (error) {
    console.warn('切换皮肤失败:', error);
    return false;
  }
}

/** The ride codes draw themselves from this copy. */
async function refreshDefaultSkin(): Promise<void> {
  const skin = await dataOr(getDefaultSkin(), null);
  if (skin) await store.save('defaultSkin', skin);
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
    if (!(await applySkin(skin))) return;
    toastUtil.success('切换皮肤成功');
    void refreshDefaultSkin();
    load();
  };

  return { skins, picked, pick, apply };
}
