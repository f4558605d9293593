/*
 * Searches lines, stations and landmarks by part of their name. `hasName` makes the test that all
 * three searches share.
 */
import { directions } from '../city/directions';
import { landmarks } from '../city/landmarks';
import { stops } from '../city/plan';
import type { Call, Service } from '../service';

import { lineSummary } from './lineRecords';

/**
 * Case does not matter, so "k1" finds K1. An empty text is part of every name and matches
 * everything.
 */
const hasName =
  (text: unknown) =>
  ({ name }: { name: string }) =>
    name.toLowerCase().includes(String(text).toLowerCase());

/** Lines by their number, as JSON texts; stations by their name. */
function linesOrStations({ data }: Call) {
  const matches = hasName(data.name);
  // Pairs that become the fields of one object: uuid and summary for type 0, name and id for any
  // other type. Of two stations with the same name only the last would remain.
  const found: [string, string][] =
    Number(data.type) === 0
      ? directions
          .filter(({ line }) => matches({ name: line.number }))
          .map((direction) => [direction.uuid, JSON.stringify(lineSummary(direction))])
      : stops.filter(matches).map(({ name, id }) => [name, id]);
  return { lineStatInfo: Object.fromEntries(found) };
}

export const nextbusSearch: Service = {
  '/v2/searchLineAndStatInfo': linesOrStations,
  '/v2/getSearchRoad': ({ data }) => landmarks.filter(hasName(data.name)).map(({ name }) => name),
};
