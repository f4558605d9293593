/*
 * Checks in one table how the two ends of a trip are labelled and which kind of request they lead
 * to. Each case gives the trip, both labels and the expected part of the request.
 */
import type { Trip } from '../routes';

import { endLabel, startLabel, tripRequest } from './endpoint';

/**
 * Has a name and a position. The position decides the request type, and its digits must stay as
 * written, so `120.240` keeps its last zero.
 */
const place = { name: '澈港东站', address: '站前路1号', location: '120.240,30.012' };
const here = { lat: 30, lng: 120 };

test.each<[string, Trip, string, string, object | undefined]>([
  [
    'two chosen places',
    { start: place, end: { ...place, name: '码头', location: '120.1,30' } },
    '澈港东站',
    '码头',
    { type: '3', startlon: '120.240', startlat: '30.012', endlon: '120.1', endlat: '30' },
  ],
  [
    "the rider's position to a name",
    { start: here, end: { name: '文化宫' } },
    '当前位置',
    '文化宫',
    { type: '1', lon: 120, lat: 30, attainName: '文化宫' },
  ],
  [
    'a start that was never given',
    { end: place },
    '当前位置',
    '澈港东站',
    { type: '2', lon: '120.240', lat: '30.012' },
  ],
  [
    'two names',
    { start: { name: '市民广场' }, end: { name: '文化宫' } },
    '市民广场',
    '文化宫',
    { type: '0', startName: '市民广场', attainName: '文化宫' },
  ],
  ["back to the rider's position", { start: place, end: here }, '澈港东站', '当前位置', {}],
  ['an end to be chosen', { start: place, end: {} }, '澈港东站', '选择您的目的地', undefined],
  ['a start to be chosen', { start: {}, end: place }, '当前位置', '澈港东站', undefined],
])('%s', (_, trip, start, end, asked) => {
  expect([startLabel(trip.start), endLabel(trip.end)]).toEqual([start, end]);
  const request = tripRequest(trip, 2);
  // An empty object still expects a request, though only its method is checked; undefined expects
  // none.
  if (asked) expect(request).toMatchObject({ method: '2', ...asked });
  else expect(request).toBeUndefined();
});
