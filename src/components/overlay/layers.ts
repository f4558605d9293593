import type { ReactNode } from 'react';

import { holdBackKey } from '@/platform/backKeyHolders';
import { Observed, useObserved } from '@/utils/Observed';

export interface Layer {
  id: number;
  /** Spoken when the layer opens. Such a layer keeps everything below from being used or read. */
  label?: string;
  content: ReactNode;
  onBack?: () => void;
}

export interface LayerHandle {
  isOpen(): boolean;
  update(content: ReactNode): void;
  close(): void;
}

interface Options {
  label?: string;
  /** The back key asks for it. Without it the key does nothing while a labelled layer shows. */
  onBack?: () => void;
}

const open = new Observed<{ layers: readonly Layer[] }>({ layers: [] });
let lastId = 0;

export const currentLayers = (): readonly Layer[] => open.current().layers;

/** The same for the component that draws them. */
export const useLayers = (): readonly Layer[] => useObserved(open).layers;

/** Draws `content` over the whole app until its handle closes it. */
export function addLayer(content: ReactNode, { label, onBack }: Options = {}): LayerHandle {
  const id = ++lastId;
  const backKey = label === undefined ? undefined : holdBackKey(() => onBack?.());
  open.set({ layers: [...currentLayers(), { id, label, content, onBack }] });
  const isOpen = () => currentLayers().some((layer) => layer.id === id);
  return {
    isOpen,
    update(next) {
      const changed = (layer: Layer) => (layer.id === id ? { ...layer, content: next } : layer);
      open.set({ layers: currentLayers().map(changed) });
    },
    close() {
      if (!isOpen()) return;
      backKey?.remove();
      open.set({ layers: currentLayers().filter((layer) => layer.id !== id) });
    },
  };
}
