/*
 * Puts an HTML element at one position of the map. The element stays at the pane's corner and is
 * moved by its transform alone; inside it, the body holds the content or icon, and the label is
 * attached beside it. A new position also renews the spot that the map fits into view, and then
 * redraws the marker if it has been drawn before.
 */
import type {
  IconOptions,
  MapMarker,
  MarkerLabel,
  MarkerOptions,
  MapPosition,
} from '../../src/maps/page/AMapApi';

import { toLngLat, type LngLat } from './LngLat';
import { project, type Spot } from './projection';
import { StandInOverlay, type View } from './StandInOverlay';

export class Pixel {
  constructor(
    readonly x: number,
    readonly y: number,
  ) {}
}

export class Size {
  constructor(
    readonly width: number,
    readonly height: number,
  ) {}
}

export class Icon {
  constructor(readonly options: IconOptions) {}
}

/** Markers lie above all lines. */
const GROUND_FLOOR = 1000;

const px = (value: number) => `${value}px`;

function iconImage({ options }: Icon): HTMLImageElement {
  const image = new Image(options.imageSize.width, options.imageSize.height);
  image.src = options.image;
  image.alt = '';
  return image;
}

/** From the marker's middle outwards. */
const labelPlaces: Record<MarkerLabel['direction'], string> = {
  top: 'bottom: 100%; left: 50%; transform: translateX(-50%)',
  bottom: 'top: 100%; left: 50%; transform: translateX(-50%)',
  left: 'right: 100%; top: 50%; transform: translateY(-50%)',
  right: 'left: 100%; top: 50%; transform: translateY(-50%)',
};

export class StandInMarker<Data> extends StandInOverlay<Data> implements MapMarker<Data> {
  readonly element = document.createElement('div');
  spots: Spot[] = [];
  /**
   * The constructor assigns it through setPosition, which the compiler cannot see, hence the
   * exclamation mark.
   */
  private position!: LngLat;
  private readonly offset: Pixel;
  private readonly body = document.createElement('div');
  private label?: HTMLElement;

  constructor({ position, content, icon, offset, zIndex = 12, extData }: MarkerOptions<Data>) {
    super(extData as Data);
    // With no offset, the element's top left corner lies on the spot.
    this.offset = offset ?? new Pixel(0, 0);
    this.element.className = 'amap-marker';
    // The default gives 1012, well above the 10 that a polyline takes when it names no zIndex.
    this.element.style.cssText = `position: absolute; top: 0; left: 0; z-index: ${GROUND_FLOOR + zIndex}`;
    this.element.append(this.body);
    // Content wins over an icon. Even an empty string counts as content, and with neither the body
    // stays empty.
    if (content !== undefined) this.setContent(content);
    else if (icon) this.body.append(iconImage(icon as Icon));
    this.setPosition(position);
  }

  on(event: 'click', listener: () => void): void {
    this.element.addEventListener(event, listener);
  }

  getPosition = (): LngLat => this.position;

  setPosition(position: MapPosition): void {
    this.position = toLngLat(position);
    // Kept in step with the position, because place and setFitView read the spot and not the
    // position.
    this.spots = [project(this.position)];
    this.redraw();
  }

  setContent(content: string): void {
    this.body.innerHTML = content;
  }

  setLabel(label: MarkerLabel | null): void {
    // The old label goes first, so there is at most one; null just takes it away.
    this.label?.remove();
    if (!label) return;
    this.label = document.createElement('div');
    this.label.className = 'amap-marker-label';
    // The percentages refer to the marker's element, so the label keeps to its edge whatever the
    // size of the content.
    this.label.style.cssText = `position: absolute; white-space: nowrap; ${labelPlaces[label.direction]}`;
    this.label.innerHTML = label.content;
    this.element.append(this.label);
  }

  protected place({ toPixel }: View): void {
    const { x, y } = toPixel(this.spots[0]!);
    // Rounded only after the offset is added, so the marker rests on whole pixels: 10.4 with an
    // offset of -3 becomes 7.
    const [left, top] = [x + this.offset.x, y + this.offset.y].map((value) =>
      px(Math.round(value)),
    );
    this.element.style.transform = `translate(${left}, ${top})`;
  }
}
