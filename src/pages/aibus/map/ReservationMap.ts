/*
 * Holds the line that is about to be booked: it shows it, turns it round and reads its
 * instructions. Showing first puts what was handed over into the state and then loads only the
 * missing parts; with no line handed over, the first of the list is taken. A failed turn tells the
 * rider why and leaves the line as it was.
 */
import { queryAllLine, queryLineRichText } from '@/api/driverless';
import { toastUtil } from '@/components/overlay/toast';
import { lineIdOf } from '@/transit/records/lineUuid';

import { noGeometry } from '../lines/lineCalls';
import { operateOf, oppositeOf, type ChosenLine } from '../lines/lineRecords';
import { MappedLine } from '../lines/MappedLine';
import { answerOrTell } from '../shared/answerOrTell';

/** The screen has come into view by then, so the map knows its size. */
const ARRIVAL_MS = 500;

/** The line that a rider is about to book. */
export class ReservationMap extends MappedLine {
  /** A line as it was handed over; without one, the first of all. */
  async show({ lineInfo, lineBasic, ...chosen }: ChosenLine = {}): Promise<void> {
    const operate = operateOf(chosen.operate, lineInfo);
    // Has to be read before select puts the new line in its place. Going from 3002_0 to 3003_0
    // clears the map.
    const before = this.current().selLine?.lineUuid ?? '';
    if (lineIdOf(before) !== lineIdOf(lineInfo?.lineUuid ?? '')) this.clearMap();
    if (!lineInfo) {
      this.select({ operate });
      return this.showFromList(([first]) => first);
    }

    const { planData, nearestTime = '', linePoints, statList, upPoint, downPoint } = lineInfo;
    this.select({
      selLine: lineInfo,
      lineBasic: lineBasic ?? { statList },
      linePoints: linePoints ?? [],
      statList: statList ?? lineBasic?.statList ?? [],
      planData,
      nearestTime,
      upPoint,
      downPoint,
      operate,
    });
    // Looks at the record's own stops, not at those borrowed from lineBasic above.
    if (linePoints && statList) this.drawAfter(ARRIVAL_MS);
    // The loads run side by side, and one that isn't needed is just a falsy entry. The path is
    // loaded only if both halves are missing, so a line with an up half alone keeps it.
    await Promise.all([
      (lineBasic ?? statList) && this.loadNearestStop(),
      !lineBasic?.s2eName && this.loadBasic(),
      !upPoint && !downPoint && this.loadPath(),
    ]);
  }

  /**
   * An arrow function, because the page passes it on as a bare handler.
   */
  turnRound = async (): Promise<void> => {
    const lineUuid = this.current().selLine?.lineUuid;
    if (!lineUuid) return toastUtil.fail('线路信息不存在');
    if (!lineUuid.includes('_')) return toastUtil.fail('线路UUID格式错误');
    const answer = await answerOrTell(queryAllLine(), this.begin('lines'), '换向操作失败');
    if (!answer) return;
    if (!answer.data) return toastUtil.fail('获取线路列表失败');
    const opposite = answer.data.find((line) => line.lineUuid === oppositeOf(lineUuid));
    if (!opposite) return toastUtil.fail('未找到对应方向的线路');
    await this.load(opposite);
  };

  /** The line's instructions as HTML. Without them it can't be booked. */
  async getInstructions(): Promise<string | undefined> {
    const lineUuid = this.current().selLine?.lineUuid;
    if (!lineUuid) return void toastUtil.fail('线路信息不存在');
    const answer = await answerOrTell(queryLineRichText({ lineUuid }), this.begin('instructions'));
    if (answer?.isSuccess && !answer.data) toastUtil.fail('乘车须知不存在');
    return answer?.data && (answer.data.content ?? '');
  }

  protected override onNoGeometry(): void {
    // Empties the state as well as the map, so that neither keeps the geometry of an earlier line.
    this.set(noGeometry);
    this.clearMap();
  }

  private clearMap(): void {
    this.post({ action: 'clear_map', data: {} });
  }
}
