import { useEffect, useRef, type ReactNode } from 'react';

import { onBackKey } from '@/platform/backKey';

import { addLayer, type LayerHandle } from './layers';

interface Props {
  children: ReactNode;
  /** The back key asks for it. Without it the key does nothing while the overlay shows. */
  onRequestClose?: () => void;
}

/** Draws its children over the whole app for as long as it is mounted. */
export function Overlay({ children, onRequestClose }: Props) {
  const layer = useRef<LayerHandle>(undefined);
  const content = useRef(children);
  const close = useRef(onRequestClose);

  useEffect(() => {
    content.current = children;
    close.current = onRequestClose;
    layer.current?.update(children);
  });

  useEffect(() => {
    const handle = addLayer(content.current, { modal: true });
    layer.current = handle;
    const backKey = onBackKey(() => {
      close.current?.();
      return true;
    });
    return () => {
      backKey.remove();
      handle.close();
    };
  }, []);

  return null;
}
