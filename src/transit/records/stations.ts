import type { StationInfo, StationLines, StationNote, StationStopState } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';

/** Adds each note to its station. One whose place and name disagree belongs to none. */
export const withNotes = (stations: StationInfo[], notes: StationNote[]): StationInfo[] =>
  stations.map((station, index) => {
    const own = notes.filter(
      ({ statSeq, stationName }) =>
        Number(statSeq) === index + 1 && stationName === station.statName,
    );
    return own.length > 0 ? { ...station, details: own.at(-1) } : station;
  });

/** Adds the bus and metro lines that serve each station. */
export const withTransfers = (stations: StationInfo[], answers: StationLines[]): StationInfo[] =>
  stations.map((station) => {
    const { lineList, mtroeList } =
      answers.find(({ stationId }) => sameCode(stationId, station.statZhpid)) ?? {};
    return { ...station, ...(lineList && { lineList }), ...(mtroeList && { mtroeList }) };
  });

const NOT_SERVED = 2;

/** Whether the line passes the station by for now. */
export const isClosed = ({ statName }: StationInfo, states: StationStopState[]): boolean =>
  states.some(
    ({ siteName, state }) => sameCode(siteName, statName) && Number(state) === NOT_SERVED,
  );
