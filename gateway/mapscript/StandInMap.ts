/*
 * Shows a map by moving one pane that holds the ground and all overlays. Three cameras steer it:
 * camera is what is shown now, drawn is what the pane was laid out for, and told is what listeners
 * last heard of. A glide passes each step to show, which either transforms the pane or lays
 * everything out anew, and ends in release, which settles the drawing and sends the events.
 */
import type {
  AMapMap,
  MapEvent,
  MapOptions,
  Overlay,
  MapPosition,
} from '../../src/maps/page/AMapApi';
import { Emitter } from '../../src/utils/Emitter';

import { dragged, fitting, limitZoom, type Camera } from './camera';
import { followRider } from './gestures';
import { glide } from './glide';
import { Ground } from './Ground';
import { toLngLat, type LngLat } from './LngLat';
import { project, unproject, worldWidth, type Spot } from './projection';
import type { StandInOverlay, View } from './StandInOverlay';

/** A control that puts itself on the map. */
export interface Control {
  attach(map: StandInMap): void;
}

const AROUND = [60, 60, 60, 60];

const listOf = (overlays: Overlay | Overlay[]) => [overlays].flat() as StandInOverlay[];

/** So many steps of zoom the pane is scaled with all that lies on it, before each thing is placed anew. */
const SCALED_STEPS = 0.25;

/** Everything lies on one pane. As long as that will do, only the pane moves. */
export class StandInMap implements AMapMap {
  camera: Camera;
  readonly container: HTMLElement;
  private readonly pane = document.createElement('div');
  private readonly ground = new Ground();
  private readonly overlays = new Set<StandInOverlay>();
  private readonly events = new Emitter();
  /** What lies at the pane's corner, and at which zoom it was drawn. */
  private drawn: Camera;
  /**
   * Lets a move of many steps end in at most one zoomend and one moveend.
   */
  private told: Camera;
  /**
   * Does nothing until the first glide, so hold may be called at any time.
   */
  private stopGliding = () => {};

  constructor(container: string | HTMLElement, { center, zoom }: MapOptions) {
    this.container =
      typeof container === 'string' ? document.getElementById(container)! : container;
    this.camera = { centre: project(toLngLat(center)), zoom };
    this.drawn = this.told = this.camera;
    // The pane has no size and sits in the container's middle, so its pixel (0, 0) is the centre
    // of the drawn camera.
    this.pane.style.cssText =
      'position: absolute; top: 50%; left: 50%; width: 0; height: 0; will-change: transform';
    this.pane.append(this.ground.element);
    this.container.replaceChildren(this.pane);
    Object.assign(this.container.style, { position: 'relative', overflow: 'hidden' });
    this.draw();
    followRider(this.container, this);
  }

  on(event: MapEvent, listener: () => void): void {
    this.events.addListener(event, listener);
  }

  setMapStyle(): void {}

  getCenter = (): LngLat => unproject(this.camera.centre);

  getZoom = (): number => Number(this.camera.zoom.toFixed(2));

  /**
   * Takes the exact zoom and not getZoom, whose rounding to two places would slightly change the
   * scale.
   */
  setCenter = (center: MapPosition): void => this.setZoomAndCenter(this.camera.zoom, center);

  setZoomAndCenter(zoom: number, center: MapPosition): void {
    this.glideTo({ zoom: limitZoom(zoom), centre: project(toLngLat(center)) });
  }

  panBy = (x: number, y: number): void => this.glideTo(dragged(this.camera, x, y));

  add(overlays: Overlay | Overlay[]): void {
    const view = this.view();
    for (const overlay of listOf(overlays)) {
      // The view belongs to the drawn camera, even if the map has moved since. The pane's
      // transform makes up the difference, as it does for overlays already there.
      overlay.draw(view);
      this.overlays.add(overlay);
      this.pane.append(overlay.element);
    }
  }

  remove(overlays: Overlay | Overlay[]): void {
    for (const overlay of listOf(overlays)) {
      this.overlays.delete(overlay);
      overlay.element.remove();
    }
  }

  clearMap = (): void => this.remove([...this.overlays]);

  /**
   * Without a list, or with null, it fits every overlay on the map. An empty list is kept as it
   * is, finds no spots and leaves the camera alone.
   */
  setFitView(overlays?: Overlay[] | null, immediately = false, avoid = AROUND): void {
    const spots = listOf(overlays ?? [...this.overlays]).flatMap((overlay) => overlay.spots);
    if (spots.length === 0) return;
    const { clientWidth: width, clientHeight: height } = this.container;
    const camera = fitting(spots, { width, height }, avoid);
    if (!immediately) return this.glideTo(camera);
    // A glide still running would overwrite the new camera with its next step, so it is stopped
    // first.
    this.hold();
    this.show(camera);
    this.release();
  }

  addControl = (control: object): void => (control as Control).attach(this);

  hold(): void {
    this.stopGliding();
  }

  beginDrag = (): void => this.events.emit('dragstart');

  drag = (): void => this.events.emit('dragging');

  release(wasDragged = false): void {
    // A pane that was only scaled also scales its markers and strokes. Drawing at rest gives them
    // back their proper size.
    if (this.camera.zoom !== this.drawn.zoom) this.draw();
    if (wasDragged) this.events.emit('dragend');
    const { camera, told } = this;
    // Set before any event goes out, so a listener that moves the map at once is compared with
    // this camera and not with the older one.
    this.told = camera;
    if (camera.zoom !== told.zoom) this.events.emit('zoomend');
    const { x, y } = camera.centre;
    if (x !== told.centre.x || y !== told.centre.y) this.events.emit('moveend');
  }

  show(camera: Camera): void {
    this.camera = camera;
    const closer = camera.zoom - this.drawn.zoom;
    // Drawn at zoom 14, a camera at 14.2 only scales the pane by 2 ** 0.2, about 1.15; one at 14.3
    // draws everything anew.
    if (Math.abs(closer) > SCALED_STEPS) return this.draw();
    const { x, y } = this.toPixel(camera.centre);
    // The translation stands to the right of the scale and so applies first, which is why it is
    // given in pixels of the drawn zoom.
    this.pane.style.transform = `scale(${2 ** closer}) translate3d(${-x}px, ${-y}px, 0)`;
  }

  private glideTo(camera: Camera): void {
    this.hold();
    this.stopGliding = glide(
      this.camera,
      camera,
      (step) => this.show(step),
      () => this.release(),
    );
  }

  private draw(): void {
    // Must come before the view is used, because toPixel counts from the drawn camera.
    this.drawn = this.camera;
    this.pane.style.transform = 'scale(1) translate3d(0, 0, 0)';
    const view = this.view();
    this.ground.draw(view);
    for (const overlay of this.overlays) overlay.draw(view);
  }

  private view = (): View => ({ zoom: this.drawn.zoom, toPixel: this.toPixel });

  /**
   * An arrow function, since overlays take it out of the view and call it without the map as this.
   */
  private toPixel = ({ x, y }: Spot): Spot => {
    const { centre, zoom } = this.drawn;
    const scale = worldWidth(zoom);
    return { x: (x - centre.x) * scale, y: (y - centre.y) * scale };
  };
}
