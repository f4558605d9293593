import { text, type Answer } from '../exchange';

/** Lists the stations that its address carries. */
export const stationsPage = (): Answer =>
  text(`<!doctype html>
<html lang="zh-CN">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>附近站点</title>
  <style>
    body { margin: 16px; background: #f5f5f5; color: #333; font: 14px sans-serif }
    h1 { font-size: 20px }
    h2 { margin: 12px 0 0; padding: 14px 14px 6px; border-radius: 12px 12px 0 0; background: #fff; font-size: 16px }
    h2 + p { margin: 0; padding: 0 14px 14px; border-radius: 0 0 12px 12px; background: #fff; color: #c7000a }
  </style>
  <body>
    <script>
      const read = (key) => JSON.parse(new URLSearchParams(location.search).get(key));
      const add = (tag, textContent) => document.body.append(Object.assign(document.createElement(tag), { textContent }));
      const { missionName, customObj } = read('areaInfo');
      add('h1', missionName);
      add('p', JSON.parse(customObj).desc);
      for (const { statName, lines } of read('areaStationsInfo')) {
        add('h2', statName);
        add('p', lines.join(' · '));
      }
    </script>
  </body>
</html>`);
