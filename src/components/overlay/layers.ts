import type { ReactNode } from 'react';

export interface Layer {
  id: number;
  /** Keeps touch, keyboard and screen reader off everything below. */
  modal: boolean;
  content: ReactNode;
}

export interface LayerHandle {
  update(content: ReactNode): void;
  close(): void;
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
export function addLayer(content: ReactNode, { modal }: { modal: boolean }): LayerHandle {
  const id = ++lastId;
  change([...layers, { id, modal, content }]);
  return {
    update: (next) =>
      change(layers.map((layer) => (layer.id === id ? { ...layer, content: next } : layer))),
    close: () => {
      if (layers.some((layer) => layer.id === id))
        change(layers.filter((layer) => layer.id !== id));
    },
  };
}
