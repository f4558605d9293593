import { useEffect, useState } from 'react';

import type { Skin } from '@/api/skin';
import { useLatest } from '@/utils/latest';

import { loadSkin } from './skin';

/** The pictures that the rider's ride codes wear. */
export function useSkin(): Skin | undefined {
  const [skin, setSkin] = useState<Skin>();
  const latest = useLatest();
  useEffect(() => {
    void loadSkin(Date.now(), latest.isOpen).then((worn) => {
      if (latest.isOpen()) setSkin(worn?.tblSkinType ?? undefined);
    });
  }, [latest]);
  return skin;
}
