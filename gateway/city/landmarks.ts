/*
 * Holds a fixed list of searchable-looking spots with a name, an address and a position in the
 * same metres as the stops.
 */
import type { Place } from './places';

/** What riders look for beside the stops. */
export interface Landmark extends Place {
  name: string;
  address: string;
}

/**
 * The positions are independent of `stops` and do not follow when a stop moves: the first entry
 * lies 90 metres south of the stop at x 120, y 0.
 */
export const landmarks: Landmark[] = [
  { name: '市民广场南路', address: '市民广场', x: 120, y: -90 },
  { name: '市民中心', address: '市民广场南路1号', x: 180, y: -60 },
  { name: '市民公园', address: '环湖路18号', x: -160, y: 210 },
  { name: '澈港博物馆', address: '文化路6号', x: 430, y: 80 },
  { name: '澈港大剧院', address: '文化路12号', x: 560, y: 60 },
  { name: '澈港第一中学', address: '学院路3号', x: 260, y: 700 },
  { name: '澈港大学南门', address: '学院路99号', x: 600, y: 1500 },
  { name: '科技园软件大厦', address: '创新路8号', x: 180, y: 1060 },
  { name: '会展中心北馆', address: '会展路2号', x: 1880, y: 620 },
  { name: '体育中心游泳馆', address: '体育路5号', x: 1450, y: 110 },
  { name: '湖滨夜市', address: '湖滨路66号', x: -460, y: -80 },
  { name: '轮渡码头售票处', address: '江边路1号', x: 320, y: -1350 },
];
