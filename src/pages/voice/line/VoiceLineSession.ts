import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { getLineMessage, getLinePointInfoByLineId, getLineSiteInfoByLineId } from '@/api/lineData';
import type { StationInfo } from '@/api/lineRecords';
import { rememberLineDirection } from '@/transit/lines/rememberLineDirection';
import { hasWayBack } from '@/transit/lineView/hasWayBack';
import type { Loader } from '@/transit/lineView/lineNews';
import { LineOnView } from '@/transit/lineView/LineOnView';
import { noShownLine, type AskedLine, type ShownLine } from '@/transit/lineView/ShownLine';
import { askVehicles } from '@/transit/live/askVehicles';
import { inDirection, type LineDirection } from '@/transit/records/lineUuid';
import { withTerminals } from '@/transit/records/withTerminals';
import { Observed } from '@/utils/Observed';
import { Poll } from '@/utils/poll';

/** `name` stands for the line where neither its id nor its number is known. */
export type VoiceLineRef = AskedLine & { name?: string };

interface VoiceLineState extends ShownLine {
  /** The direction on view has taken the place of the other one. */
  hasTurned: boolean;
  /** There is no line to show: it could not be loaded. */
  hasFailed: boolean;
}

const VEHICLES_MS = 20_000;
const FIRST_VEHICLES_MS = 1000;

/** One line for the ear: its stations and what is new about them, without a map. */
export class VoiceLineSession extends LineOnView {
  readonly line = new Observed<VoiceLineState>({
    ...noShownLine,
    hasTurned: false,
    hasFailed: false,
  });
  private readonly vehicles = new Poll(() => void this.loadVehicles(), VEHICLES_MS);
  private firstVehicles?: ReturnType<typeof setTimeout>;
  private haveVehiclesFailed = false;

  constructor(protected override readonly ref: VoiceLineRef) {
    super(ref);
  }

  init = (): Promise<void> => this.begin();

  close = (): void => {
    this.loads.close();
    this.stopVehicles();
  };

  /** Asks for the vehicles now; where the line could not be had, for the line. */
  refresh = (): void => (this.line.current().lineDetail ? this.followVehicles() : void this.init());

  /** The line opens in this direction the next time. */
  rememberDirection = (): void => {
    if (this.line.current().lineDetail) void rememberLineDirection(this.lineUuid());
  };

  protected readonly loadNotice: Loader = async (lineId) => {
    const answer = await answerOf(getLineMessage({ lineId }));
    return answer ? { lineMsg: answer.data?.[0]?.content ?? '' } : {};
  };

  protected async load(lineDirection: LineDirection): Promise<void> {
    const isCurrent = this.loads.begin();
    this.line.set({ hasFailed: false });
    const line = await this.askLine(lineDirection);
    const canReverse = await hasWayBack(line);
    if (!isCurrent()) return;
    if (!line) {
      this.line.set({ hasFailed: !this.line.current().lineDetail });
      return this.stay(isCurrent);
    }

    this.stopVehicles();
    this.line.set({
      lineDirection,
      lineDetail: withTerminals(line),
      stationList: line.statList ?? [],
      stationInfo: undefined,
      canReverse,
      isReady: true,
      hasTurned: !!this.line.current().lineDetail,
    });
    // The path is not shown here, so nothing waits for it.
    void answerOf(
      getLinePointInfoByLineId({ lineUuid: this.lineUuid(), show: '0', compress: '0' }),
    );
    await this.loadTransfers(isCurrent);
    if (isCurrent()) await this.chooseFocus(isCurrent);
  }

  protected async focus(stationInfo: StationInfo | undefined): Promise<void> {
    this.line.set({
      stationInfo: stationInfo?.statSeq ? stationInfo : this.line.current().stationList[0],
    });
    this.stopVehicles();
    this.firstVehicles = setTimeout(() => this.followVehicles(), FIRST_VEHICLES_MS);
  }

  private async askLine(upDownType: LineDirection) {
    const { lineUuid, lineNum, name } = this.ref;
    const asked = lineUuid
      ? { lineUuid: inDirection(lineUuid, upDownType) }
      : { lineId: lineNum || name || '1', upDownType };
    const answer = await answerOf(getLineSiteInfoByLineId(asked));
    return answer?.code === SUCCESS ? answer.data : undefined;
  }

  private followVehicles(): void {
    this.vehicles.start();
    void this.loadVehicles();
  }

  private stopVehicles(): void {
    clearTimeout(this.firstVehicles);
    this.vehicles.stop();
  }

  /** The screen presents no vehicles: of the answer it only keeps whether there was one. */
  private async loadVehicles(): Promise<void> {
    const { stationInfo } = this.line.current();
    if (!stationInfo) return;
    const asked = this.askedAt(stationInfo);
    this.haveVehiclesFailed = !(await askVehicles(asked, this.haveVehiclesFailed)).answer;
  }
}
