import { useEffect, useRef, type ReactNode } from 'react';

import { addLayer, type LayerHandle } from './layers';

interface Props {
  /** What a blind rider hears when it opens. */
  label: string;
  children: ReactNode;
  /** The back key asks for it. Without it the key does nothing while the overlay shows. */
  onRequestClose?: () => void;
}

/** Draws its children over the whole app for as long as it is mounted. */
export function Overlay({ label, children, onRequestClose }: Props) {
  const layer = useRef<LayerHandle>(undefined);
  const newest = useRef({ label, children, onRequestClose });

  useEffect(() => {
    newest.current = { label, children, onRequestClose };
    layer.current?.update(children);
  });

  useEffect(() => {
    const { label: opening, children: content } = newest.current;
    const onBack = () => newest.current.onRequestClose?.();
    const handle = addLayer(content, { label: opening, onBack });
    layer.current = handle;
    return () => handle.close();
  }, []);

  return null;
}
