import type { Settings } from '@/app/settings/settings';

import { MAP_STYLE } from './mapStyle';
import type { PageSettings } from './page/pageSettings';

export interface MapPage {
  /** The page's own script, and styles if it needs any. */
  content: string;
  /** Of the map platform's script. */
  version: '2.0' | '1.4.15';
  plugins?: string[];
  /** Whether it uses the platform's library of controls. */
  hasControls?: boolean;
  /** Markers' pictures that are to be there as soon as the map is. */
  preload?: string[];
  /** What the page's script finds in `pageSettings.options`. */
  options?: object;
}

type MapSettings = Pick<
  Settings,
  'amap' | 'cityCentre' | 'imageServer' | 'mapControls' | 'mapProxy' | 'mapScript' | 'objectStorage'
>;

/** A value as part of a script. */
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

const attribute = (address: string) => address.replace(/&/g, '&amp;').replace(/"/g, '&quot;');

function scriptAddress({ version, plugins = [] }: MapPage, { amap, mapScript }: MapSettings) {
  const query = new URLSearchParams({ v: version, key: amap.webjs, plugin: plugins.join() });
  return attribute(`${mapScript}?${query}`);
}

function pageSettings({ options = {} }: MapPage, settings: MapSettings): PageSettings {
  const { cityCentre, imageServer, objectStorage } = settings;
  return {
    centre: [cityCentre.longitude, cityCentre.latitude],
    imageServer,
    objectStorage,
    options,
  };
}

/** A whole page around a map. The platform reads two globals when its script starts. */
export function mapDocument(page: MapPage, settings: MapSettings): string {
  const script = scriptAddress(page, settings);
  const pictures = (page.preload ?? []).map(
    (name) => `${settings.imageServer}/img/cg_bus_app/bus/${name}`,
  );
  return `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<title>地图</title>
<link rel="preload" as="script" href="${script}">
${pictures.map((address) => `<link rel="preload" as="image" href="${attribute(address)}">`).join('\n')}
<style>${MAP_STYLE}</style>
</head>
<body>
<main id="map"></main>
<script>
window.forceWebGL = ${page.version === '2.0'};
window._AMapSecurityConfig = ${literal({ serviceHost: settings.mapProxy })};
window.pageSettings = ${literal(pageSettings(page, settings))};
</script>
<script src="${script}"></script>
${page.hasControls ? `<script src="${attribute(settings.mapControls)}"></script>` : ''}
${page.content}
</body>
</html>`;
}
