import type { AMapApi, AMapUiApi } from '../../src/maps/page/AMapApi';

import { DragPicker, ToolBar } from './controls';
import { LngLat } from './LngLat';
import { StandInDistricts } from './StandInDistricts';
import { StandInMap } from './StandInMap';
import { Icon, Pixel, Size, StandInMarker } from './StandInMarker';
import { StandInPolyline } from './StandInPolyline';
import { StandInTransfer } from './StandInTransfer';

/** Stands in for the map platform's script, where that is out of reach: it draws the city by itself. */
window.AMap = {
  Map: StandInMap,
  LngLat,
  Pixel,
  Size,
  Icon,
  Marker: StandInMarker,
  Polyline: StandInPolyline,
  ToolBar,
  Transfer: StandInTransfer,
  TransferPolicy: { LEAST_TIME: 0 },
  DistrictLayer: { Province: StandInDistricts },
} satisfies AMapApi;

window.AMapUI = {
  loadUI: (_, done) => done(DragPicker as never),
} satisfies AMapUiApi;
