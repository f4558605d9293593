import { tellApp } from '@/components/html/appChannel';
import type { PathPoint } from '@/transit/records/path';
import { markup, type Markup } from '@/utils/markup';

import type { MapMarker } from './AMapApi';
import type { Drawing } from './Layer';

export interface MarkerSpec {
  /** Tells it from its neighbours, also when it has moved. */
  id: string;
  position: PathPoint;
  /** Its text is also what a blind rider hears. */
  content: Markup;
  /** From the position to the content's top left corner, in pixels. */
  offset: [x: number, y: number];
  /** Goes back to the screen, whole, when the rider taps the marker. */
  item: unknown;
}

type Drawn = MapMarker<MarkerSpec>;

const frame = ({ content }: MarkerSpec) =>
  markup`<div class="marker" role="button">${content}</div>`.html;

/** Markers that tell the screen when they are tapped. */
export const markers = (zIndex: number): Drawing<MarkerSpec, Drawn> => ({
  keyOf: ({ id, offset }) => [id, ...offset].join(),

  build(spec) {
    const { Marker, Pixel } = window.AMap!;
    const { position, offset } = spec;
    const marker = new Marker({
      position,
      content: frame(spec),
      offset: new Pixel(...offset),
      zIndex,
      extData: spec,
    });
    marker.on('click', () => tellApp('clickMarker', marker.getExtData().item));
    return marker;
  },

  update(marker, spec) {
    const before = marker.getExtData();
    marker.setExtData(spec);
    if (String(before.position) !== String(spec.position)) marker.setPosition(spec.position);
    if (before.content.html !== spec.content.html) marker.setContent(frame(spec));
  },
});
