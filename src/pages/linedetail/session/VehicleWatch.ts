import { answerOf, dataOr } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { getBusNoList, getBusTypeByUuid, type LineStation } from '@/api/lineData';
import type { VehicleKindList } from '@/api/lineRecords';
import { fetchLineCrowding } from '@/transit/crowding/crowding';
import { AnswerAge } from '@/transit/live/AnswerAge';
import { askVehicles } from '@/transit/live/askVehicles';
import { withLooks } from '@/transit/records/vehicles';
import { Observed } from '@/utils/Observed';
import { Poll } from '@/utils/poll';

import { noVehicles, type VehicleState } from './LineState';

const VEHICLES_MS = 20_000;
const SHORT_TURNS_MS = 60_000;
const SHORT_TURN = '区间方案';

/** Keeps the vehicles of a line up to date, as they are seen from one of its stations. */
export class VehicleWatch {
  readonly state = new Observed<VehicleState>(noVehicles);
  private asked?: LineStation;
  private lineUuid = '';
  private busTypeArr: VehicleKindList = {};
  private readonly age = new AnswerAge();
  private readonly vehicles = new Poll(() => void this.refresh(), VEHICLES_MS);
  private readonly shortTurns = new Poll(() => {
    // Without a network it would only bring another toast.
    if (!this.state.current().failure) void this.askShortTurns();
  }, SHORT_TURNS_MS);

  /** `onChange` hears when the line has other vehicles, or has them elsewhere. */
  constructor(private readonly onChange: () => void) {}

  async loadKinds(): Promise<void> {
    this.busTypeArr = await dataOr(getBusNoList(), this.busTypeArr);
  }

  /** Asks at once, and then again and again. */
  follow(asked: LineStation): void {
    this.asked = asked;
    if (this.state.current().failure) this.state.set({ failure: '' });
    this.vehicles.start();
    void this.refresh();
  }

  /** An answer under way no longer counts. */
  stop(): void {
    this.asked = undefined;
    this.vehicles.stop();
  }

  /** None of them runs on the line that shows now. */
  forget(): void {
    this.stop();
    this.state.set(noVehicles);
    this.onChange();
  }

  /** Takes away what nobody can vouch for any more, as after a while without a network. */
  dropOutdated(): void {
    if (!this.age.isTooOld() || this.state.current().seenFrom === undefined) return;
    const { busInfoList, seenFrom, busPosition, roadsArr } = noVehicles;
    this.state.set({ busInfoList, seenFrom, busPosition, roadsArr });
    this.onChange();
  }

  watchShortTurns(lineUuid: string): void {
    this.lineUuid = lineUuid;
    this.shortTurns.start();
    void this.askShortTurns();
  }

  close(): void {
    this.stop();
    this.lineUuid = '';
    this.shortTurns.stop();
  }

  private async refresh(): Promise<void> {
    const { asked } = this;
    if (!asked) return;
    const { answer, failure } = await askVehicles(asked, !!this.state.current().failure);
    if (this.asked !== asked) return;
    if (!answer) {
      this.state.set({ failure });
      return this.dropOutdated();
    }
    this.age.renew();
    const seen = { seenFrom: asked.statSeq, failure };
    if (answer.code !== SUCCESS) return this.state.set({ ...seen, busInfoList: [] });
    const { busListBefore, busListAfter, roads } = answer.data ?? {};
    const busInfoList = busListBefore ?? [];
    this.state.set({
      ...seen,
      busInfoList,
      busPosition: withLooks([...(busListAfter ?? []), ...busInfoList], this.busTypeArr),
      roadsArr: roads ?? [],
    });
    this.onChange();

    const crowding = await fetchLineCrowding(asked.lineUuid);
    if (this.asked === asked) this.state.set({ crowding });
  }

  private async askShortTurns(): Promise<void> {
    const { lineUuid } = this;
    const answer = await answerOf(getBusTypeByUuid({ lineUuid }));
    if (answer?.code !== SUCCESS || lineUuid !== this.lineUuid) return;
    const schemes = Object.entries(answer.data ?? {});
    this.state.set({ tripIds: schemes.flatMap(([bus, name]) => (name === SHORT_TURN ? bus : [])) });
  }
}
