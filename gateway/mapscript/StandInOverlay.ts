import type { Overlay } from '../../src/maps/page/AMapApi';

import type { Spot } from './projection';

/** Where things stand on the map's pane, in pixels. */
export interface View {
  zoom: number;
  toPixel(spot: Spot): Spot;
}

/** Whatever lies on the map. */
export abstract class StandInOverlay<Data = unknown> implements Overlay<Data> {
  abstract readonly element: HTMLElement | SVGElement;
  /** What has to be in view for it to be seen. */
  abstract readonly spots: Spot[];
  private view?: View;

  constructor(private data: Data) {}

  getExtData = (): Data => this.data;

  setExtData(data: Data): void {
    this.data = data;
  }

  /** Puts it where the map now shows its spots. */
  draw(view: View): void {
    this.view = view;
    this.place(view);
  }

  protected abstract place(view: View): void;

  protected redraw(): void {
    if (this.view) this.place(this.view);
  }
}
