import type { ReactNode } from 'react';

import { holdBackKey } from '@/platform/backKeyHolders';
import { Observed, useObserved } from '@/utils/Observed';
import type { Subscription } from '@/utils/subscription';

export interface Layer {
  id: number;
  /** Spoken when the layer opens. Such a layer keeps everything below from being used or read. */
  label?: string;
  content: ReactNode;
  onBack?: () => void;
  /** Out of sight and out of the way, but kept as it is, with what was typed into it. */
  isAside: boolean;
}

export interface LayerHandle {
  isOpen(): boolean;
  update(content: ReactNode): void;
  setAside(isAside: boolean): void;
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

/** Those that the rider has to deal with, the one within reach last. */
export const dialogsOnView = (layers: readonly Layer[]): Layer[] =>
  layers.filter(({ label, isAside }) => label !== undefined && !isAside);

let backKey: Subscription | undefined;

function setLayers(layers: readonly Layer[]): void {
  const top = dialogsOnView(layers).at(-1);
  backKey?.remove();
  backKey = top && holdBackKey(() => top.onBack?.());
  open.set({ layers });
}

/** Draws `content` over the whole app until its handle closes it. */
export function addLayer(content: ReactNode, { label, onBack }: Options = {}): LayerHandle {
  const id = ++lastId;
  const find = () => currentLayers().find((layer) => layer.id === id);
  const change = (part: Partial<Layer>) =>
    setLayers(currentLayers().map((layer) => (layer.id === id ? { ...layer, ...part } : layer)));

  setLayers([...currentLayers(), { id, label, content, onBack, isAside: false }]);
  return {
    isOpen: () => !!find(),
    update: (next) => change({ content: next }),
    setAside(isAside) {
      if (find()?.isAside === !isAside) change({ isAside });
    },
    close() {
      if (find()) setLayers(currentLayers().filter((layer) => layer.id !== id));
    },
  };
}
