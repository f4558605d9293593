/*
 * Turns line records into the texts of the list, the switcher and the map. The three share the
 * helpers for hours, ends and length but differ in which fields they read, which record goes first
 * and what they show when a value is missing.
 */
import type { EndStops } from '../shared/EndRows';
import { placeholders } from '../shared/placeholders';

import type { LineBasic, LoadedLine } from './lineRecords';

/** A line's name may go on with its stops in brackets. */
export const shortName = (name?: string | null): string => name?.split('(')[0] ?? '';

export function hoursOf({ lineStart, lineEnd, workTime }: LineBasic): string {
  // Both ends are needed; with one alone the working time decides.
  if (lineStart && lineEnd) return `${lineStart}-${lineEnd}`;
  if (!workTime) return '07:00-22:00';
  // '每天 6:30 ~ 21:00' becomes '6:30-21:00'. Text without two times is shown whole, minus its
  // spaces.
  const [, first, last] = /(\d{1,2}:\d{2})\s*[-~]\s*(\d{1,2}:\d{2})/.exec(workTime) ?? [];
  return first ? `${first}-${last}` : workTime.replace(/\s/g, '');
}

export function endsOf(s2eName?: string | null): EndStops {
  const [start, end] = s2eName?.split('-') ?? [];
  // Without a hyphen there are no ends at all, which lets `listTexts` fall back to the first and
  // last stop. A third part is ignored.
  return end === undefined ? {} : { start, end };
}

const PLANNED = '运营时间: 计划中';

/**
 * A missing or zero length reads as 30.
 */
const lengthText = (kilometres: LineBasic['lineMeter']) => `全程${kilometres || 30}公里·约30分钟`;

const timesOf = (line: LineBasic) => ({
  lineStart: line.lineStart || line.line_start,
  lineEnd: line.lineEnd || line.line_end,
});

export function listTexts(line: LoadedLine) {
  const hours = hoursOf({ ...timesOf(line), workTime: line.workTime || line.work_time });
  const { start, end } = endsOf(line.s2eName || line.s2e_name);
  const length = lengthText(line.lineMeter || line.line_meter);
  return {
    name: shortName(line.lineName || line.line_name) || placeholders.line,
    hours: line.operate === 1 ? `${hours} | ${length}` : PLANNED,
    start: start || line.statList?.[0]?.statName,
    end: end || line.statList?.at(-1)?.statName,
  };
}

export function switcherTexts(line: LoadedLine) {
  const hours = hoursOf({ ...timesOf(line), workTime: line.workTime });
  return {
    name: shortName(line.lineName || line.s2eNum),
    hours: `运营时间: ${hours}${line.lineMeter ? ` | 全程${line.lineMeter}公里` : ''}`,
  };
}

export function mapTexts(line: LineBasic | undefined, basic: LineBasic = {}, operates: boolean) {
  // Start and end come from `basic` alone, while the working time may also come from `line`. For
  // the name the order is reversed: `line` goes first.
  const hours = hoursOf({ ...basic, workTime: basic.workTime || line?.workTime });
  const length = lengthText(basic.lineMeter || line?.lineMeter);
  return {
    name: shortName(line?.lineName || basic.lineName || placeholders.line),
    hours: operates ? `运营时间：${hours}   |   ${length}` : PLANNED,
    ...endsOf(basic.s2eName || line?.s2eName),
  };
}
