/** The part of the map platform's script that our pages use. */

export interface LngLat {
  lng: number;
  lat: number;
  /** "longitude,latitude" */
  toString(): string;
}

export type MapPosition = LngLat | [lng: number, lat: number];

export interface Pixel {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export interface IconOptions {
  size: Size;
  image: string;
  imageSize: Size;
}

export interface MapOptions {
  center: MapPosition;
  zoom: number;
  mapStyle?: string;
  resizeEnable?: boolean;
  rotateEnable?: boolean;
  viewMode?: '2D';
  /** What of the ground is drawn. */
  features?: ('bg' | 'point' | 'road' | 'building')[];
}

export type MapEvent = 'moveend' | 'zoomend' | 'dragstart' | 'dragging' | 'dragend';

export interface AMapMap {
  on(event: MapEvent, listener: () => void): void;
  setMapStyle(style: string): void;
  getCenter(): LngLat;
  getZoom(): number;
  setCenter(center: MapPosition): void;
  setZoomAndCenter(zoom: number, center: MapPosition): void;
  panBy(x: number, y: number): void;
  add(overlays: Overlay | Overlay[]): void;
  remove(overlays: Overlay | Overlay[]): void;
  clearMap(): void;
  /** Shows the overlays, or all there are. `avoid`: pixels to keep free at the top, bottom, left and right. */
  setFitView(overlays?: Overlay[] | null, immediately?: boolean, avoid?: number[]): void;
  addControl(control: object): void;
}

/** Whatever can be added to a map, with what its page wants to remember of it. */
export interface Overlay<Data = unknown> {
  getExtData(): Data;
  setExtData(data: Data): void;
}

export interface MarkerOptions<Data> {
  position: MapPosition;
  /** HTML. It takes the place of the icon. */
  content?: string;
  icon?: object;
  /** From the position to the content's top left corner. */
  offset?: Pixel;
  zIndex?: number;
  extData?: Data;
}

export interface MarkerLabel {
  /** HTML */
  content: string;
  direction: 'top' | 'right' | 'bottom' | 'left';
  offset?: Pixel;
}

export interface MapMarker<Data = unknown> extends Overlay<Data> {
  on(event: 'click', listener: () => void): void;
  getPosition(): LngLat;
  setPosition(position: MapPosition): void;
  setContent(content: string): void;
  setLabel(label: MarkerLabel | null): void;
}

export interface PolylineOptions<Data> {
  path: MapPosition[];
  strokeColor: string;
  strokeOpacity?: number;
  strokeWeight?: number;
  strokeStyle?: 'solid' | 'dashed';
  strokeDasharray?: number[];
  lineJoin?: 'miter' | 'round' | 'bevel';
  lineCap?: 'butt' | 'round' | 'square';
  isOutline?: boolean;
  outlineColor?: string;
  borderWeight?: number;
  /** Arrows along the line. */
  showDir?: boolean;
  geodesic?: boolean;
  zIndex?: number;
  extData?: Data;
}

export interface TransferSegment {
  transit_mode: string;
  transit: { origin?: LngLat; destination?: LngLat; path: MapPosition[] };
}

export interface TransferPlanner {
  search(
    from: LngLat,
    to: LngLat,
    /** The result is a text where the search failed. */
    done: (status: string, result: { plans?: { segments: TransferSegment[] }[] } | string) => void,
  ): void;
}

export interface PickedPosition {
  position: LngLat;
  nearestPOI: string;
}

export interface PositionPicker {
  on(event: 'success' | 'fail', listener: (result: PickedPosition) => void): void;
  start(): void;
}

export interface AMapApi {
  Map: new (container: string, options: MapOptions) => AMapMap;
  LngLat: new (lng: number, lat: number) => LngLat;
  Pixel: new (x: number, y: number) => Pixel;
  Size: new (width: number, height: number) => Size;
  Icon: new (options: IconOptions) => object;
  Marker: new <Data>(options: MarkerOptions<Data>) => MapMarker<Data>;
  Polyline: new <Data>(options: PolylineOptions<Data>) => Overlay<Data>;
  ToolBar: new (options?: { liteStyle?: boolean }) => object;
  TransferPolicy: { LEAST_TIME: number };
  Transfer: new (options: {
    city: string;
    cityd: string;
    nightflag: boolean;
    policy: number;
  }) => TransferPlanner;
  DistrictLayer: {
    Province: new (options: {
      adcode: string[];
      depth: number;
      zooms: [number, number];
      styles: Record<string, unknown>;
    }) => { setMap(map: AMapMap): void };
  };
}

/** The platform's library of controls, which is a script of its own. */
export interface AMapUiApi {
  loadUI(
    names: ['misc/PositionPicker'],
    done: (Picker: new (options: { mode: 'dragMap'; map: AMapMap }) => PositionPicker) => void,
  ): void;
}

declare global {
  interface Window {
    AMap?: AMapApi;
    AMapUI?: AMapUiApi;
  }
}
