/*
 * Holds the hand-written network from which directions, rides and trips are derived. Lines and
 * metro lines refer to stops by name, not by id, so renaming a stop means changing it in every
 * list that calls there. A bus line with an unknown name makes `buildDirection` throw while the
 * modules load, whereas `metroRide` passes over an unknown station.
 */
import type { Place } from './places';

export interface Stop extends Place {
  id: string;
  name: string;
  metro?: string[];
}

/**
 * Names must be unique, because lookups take the first match, and so must ids, by which `callsAt`
 * searches.
 */
export const stops: Stop[] = [
  { id: 'Z1', name: '市民广场', x: 120, y: 0, metro: ['地铁1号线', '地铁2号线'] },
  { id: 'Z2', name: '文化宫', x: 470, y: 0 },
  { id: 'Z3', name: '澈港医院', x: 1000, y: 0 },
  { id: 'Z4', name: '体育中心', x: 1500, y: 0 },
  { id: 'Z5', name: '会展中心', x: 1900, y: 500 },
  { id: 'Z6', name: '澈港东站', x: 2500, y: 500, metro: ['地铁1号线'] },
  { id: 'Z7', name: '湖滨公园', x: -400, y: 0 },
  { id: 'Z8', name: '澈港西站', x: -1100, y: 300, metro: ['地铁2号线'] },
  { id: 'Z9', name: '图书馆', x: 120, y: 440 },
  { id: 'Z10', name: '科技园', x: 120, y: 1000 },
  { id: 'Z11', name: '澈港大学', x: 600, y: 1600 },
  { id: 'Z12', name: '南街口', x: 120, y: -520 },
  { id: 'Z13', name: '轮渡码头', x: 300, y: -1300 },
  // No line calls here any more.
  { id: 'Z14', name: '旧码头', x: -700, y: -1500 },
];

/** Where cards are sold and charged. */
export const cardPoints = [
  { name: '市民广场充值点', x: 96, y: 111 },
  { name: '澈港东站充值点', x: 2560, y: 430 },
];

export interface Line {
  /**
   * Goes before the "_" of a direction's uuid. `planTrips` splits there to recognise a line, so an
   * id must not contain "_".
   */
  id: string;
  /** As riders see it. */
  number: string;
  group: string;
  /**
   * In the order of travel of direction 0. Direction 1 is this list reversed, unless the line is
   * one-way.
   */
  stops: string[];
  /** It never comes back the way it went. */
  isOneWay?: boolean;
  /** Riders hold up their card when they get off, too. */
  isPaidByDistance?: boolean;
}

export const lines: Line[] = [
  {
    id: '12',
    number: '12',
    group: '1-99路',
    stops: ['市民广场', '文化宫', '澈港医院', '体育中心', '会展中心', '澈港东站'],
  },
  {
    id: '8',
    number: '8',
    group: '1-99路',
    stops: ['澈港西站', '湖滨公园', '市民广场', '图书馆', '科技园', '澈港大学'],
  },
  {
    id: '24',
    number: '24',
    group: '1-99路',
    stops: ['轮渡码头', '南街口', '市民广场', '文化宫', '科技园'],
    isOneWay: true,
  },
  {
    id: '103',
    number: '103',
    group: '100-199路',
    stops: ['轮渡码头', '南街口', '文化宫', '澈港医院', '会展中心'],
    isPaidByDistance: true,
  },
  {
    id: '901',
    number: 'K1',
    group: '快速公交',
    stops: ['澈港西站', '市民广场', '澈港医院', '澈港东站'],
  },
  {
    id: '800',
    number: '800',
    group: '800-899路',
    stops: ['澈港大学', '科技园', '体育中心', '澈港东站'],
  },
];

/**
 * The last line keeps a single station as a ride, since 澈港机场 is not among `stops`, and so it
 * yields no leg for a trip.
 */
export const metroLines = [
  { id: 1, name: '1号线', stations: ['市民广场', '体育中心', '澈港东站'] },
  { id: 2, name: '2号线', stations: ['澈港西站', '市民广场', '澈港大学'] },
  { id: 3, name: '机场快线', stations: ['澈港东站', '澈港机场'] },
];
