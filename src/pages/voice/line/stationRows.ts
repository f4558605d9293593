import { sameCode } from '@/api/numeric';
import type { ShownLine } from '@/transit/lineView/ShownLine';
import { isClosed } from '@/transit/records/stations';

export const CLOSED = '暂不停靠';

export interface StationRowView {
  /** The badge of the line's first and last station. */
  end?: '始' | '终';
  text: string;
  isBoarding: boolean;
  isClosed: boolean;
  isLast: boolean;
  /** All of the row, as a blind rider hears it. */
  spoken: string;
}

type Stations = Pick<ShownLine, 'stationList' | 'stationInfo' | 'stopStates'>;

/** A line may call at two stations of one name: the rider's is told by its place. */
export const stationRows = ({ stationList, stationInfo, stopStates }: Stations): StationRowView[] =>
  stationList.map((station, index) => {
    const isLast = index === stationList.length - 1;
    const end = index === 0 ? '始' : isLast ? '终' : undefined;
    const isBoarding = sameCode(station.statSeq, stationInfo?.statSeq);
    const text = [index + 1, isBoarding && '上车站', station.statName].filter(Boolean).join(' ');
    const closed = isClosed(station, stopStates);
    const spoken = [end, text, closed && CLOSED].filter(Boolean).join('，');
    return { end, text, isBoarding, isClosed: closed, isLast, spoken };
  });
