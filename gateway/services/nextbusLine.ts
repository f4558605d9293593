/*
 * Answers what a line's own page shows: its description, overview, timetable, notices and notes on
 * stations. `directionOf` resolves the line in each call that depends on one, and `newsOf` looks
 * up the news by line id for both the notices and the notes. The timetable is the same for every
 * line, with 106 departures from 05:30 to 23:00.
 */
import dayjs from 'dayjs';

import type {
  LineDescription,
  LineNotice,
  StationNote,
  StationStopState,
} from '../../src/api/lineRecords';
import { lengthOf } from '../city/path';
import type { Call, Fields, Service } from '../service';

import { directionOf } from './directionOf';

/** Every ten minutes from the first departure to the last. */
const timePlans = Array.from({ length: 106 }, (_, index) =>
  dayjs('2025-01-01 05:30')
    .add(10 * index, 'minute')
    .format('HH:mm'),
);

/**
 * Keep the newest first: `getNewLineMessage` answers with the first entry alone.
 */
const notices: LineNotice[] = [
  {
    content:
      '因文化路施工，即日起至月底文化宫站临时向东迁移50米，请留意现场指示牌，给您带来的不便敬请谅解。',
    startPushTime: '2025-03-04 09:00:00',
    applyTime: '2025-03-03 16:20:00',
  },
  {
    content: '春节期间末班车提前至21:00发车。',
    startPushTime: '2025-01-20 08:00:00',
    applyTime: '2025-01-19 10:00:00',
  },
];

/** What is told of a line that has something to tell. */
const news: Record<string, { notices: LineNotice[]; notes: Omit<StationNote, 'statSeq'>[] }> = {
  12: { notices, notes: [{ stationName: '文化宫', title: '站点迁移', showType: 1 }] },
  103: { notices: [], notes: [{ stationName: '文化宫', title: '不停靠', showType: 2 }] },
};

/**
 * The news is keyed by the line's id and not by the direction's uuid, so both directions share it.
 * A line without an entry gets empty lists, which spares the callers a check.
 */
const newsOf = (line: Fields) => news[directionOf(line).line.id] ?? { notices: [], notes: [] };

/** The field's name is misleading: it holds a `lineUuid`. */
const noticesOf = ({ data }: Call) => newsOf({ lineUuid: data.lineId }).notices;

/**
 * The notes name a station only. Its number is looked up in the direction asked for, because the
 * same station can have another place in the opposite direction. A direction that does not call
 * there gets 0, which no station has, as they count from 1.
 */
const notes = ({ data }: Call): StationNote[] => {
  const { stops } = directionOf(data);
  return newsOf(data).notes.map((note) => ({
    ...note,
    statSeq: stops.find(({ name }) => name === note.stationName)?.seq ?? 0,
  }));
};

const NOT_SERVED = 2;

/**
 * A line other than 8 gets an empty list, meaning that there is no state to tell.
 */
const stopStates = ({ data }: Call): StationStopState[] =>
  directionOf({ lineUuid: data.lineId }).line.id === '8'
    ? [{ siteName: '科技园', state: NOT_SERVED }]
    : [];

function description({ data }: Call): LineDescription {
  const { path, line } = directionOf(data);
  // The length is that of the direction asked for, so the two ways of a line may differ.
  return {
    lineMeter: Math.round(lengthOf(path)),
    ticketTypeName: line.isPaidByDistance ? '分段计价，上下车刷卡' : '一票制，无人售票',
  };
}

function overview({ data }: Call) {
  const { line, stops } = directionOf(data);
  // Follows the order of the stops, so the text reads in the direction of travel.
  const names = stops.map(({ name }) => name).join('、');
  return { content: `<p>${line.number}路途经${names}，平均每10分钟一班。</p>` };
}

/** What a line's own page tells, and what is new about it. */
export const nextbusLine: Service = {
  '/v2/getLineOriginalInfo': description,
  '/v2/getOverview': overview,
  '/v2/getBusTimePlan': () => [{ timePlans }],
  '/v2/getLineMessage': noticesOf,
  '/v2/getNewLineMessage': (call) => noticesOf(call)[0] ?? { content: '' },
  '/v2/getLineSiteNotes': notes,
  '/v2/getLineSiteState': stopStates,
};
