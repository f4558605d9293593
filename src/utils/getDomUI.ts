import type { HostInstance } from 'react-native';

export interface DomUI {
  /** Position within the parent. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Position on the screen. */
  pageX: number;
  pageY: number;
}

/** Measures a mounted view. */
export const getDomUI = (view: Pick<HostInstance, 'measure'>): Promise<DomUI> =>
  new Promise((resolve) =>
    view.measure((x, y, width, height, pageX, pageY) =>
      resolve({ x, y, width, height, pageX, pageY }),
    ),
  );
