import type { ReactNode } from 'react';

import { onBackKey } from '@/platform/backKey';

export interface Layer {
  id: number;
  /** Spoken when the layer opens. Such a layer keeps everything below from being used or read. */
  label?: string;
  content: ReactNode;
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

let layers: readonly Layer[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly Layer[]): void {
  layers = next;
  listeners.forEach((listener) => listener());
}

export const currentLayers = (): readonly Layer[] => layers;

export function onLayersChanged(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Draws `content` over the whole app until its handle closes it. */
export function addLayer(content: ReactNode, { label, onBack }: Options = {}): LayerHandle {
  const id = ++lastId;
  const takeBackKey = () => {
    onBack?.();
    return true;
  };
  const backKey = label === undefined ? undefined : onBackKey(takeBackKey);
  change([...layers, { id, label, content }]);
  const isOpen = () => layers.some((layer) => layer.id === id);
  return {
    isOpen,
    update: (next) =>
      change(layers.map((layer) => (layer.id === id ? { ...layer, content: next } : layer))),
    close() {
      if (!isOpen()) return;
      backKey?.remove();
      change(layers.filter((layer) => layer.id !== id));
    },
  };
}
