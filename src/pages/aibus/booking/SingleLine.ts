import { queryLineBasic } from '@/api/driverless';
import type { DriverlessLine, DriverlessStop } from '@/api/driverlessRecords';
import { toastUtil } from '@/components/overlay/toast';

import { MappedLine } from '../lines/MappedLine';

/** The line of the single-screen booking: basic data first, and the map on the nearest stop. */
export class SingleLine extends MappedLine {
  async open(selLine: DriverlessLine): Promise<void> {
    this.select({ selLine });
    const call = queryLineBasic({ lineUuid: selLine.lineUuid });
    const answer = await this.ask('basic', call, () => this.open(selLine));
    if (!answer) return;
    if (!answer.data) return toastUtil.message('当前没有对向线路');
    this.set({ selLine: answer.data, lineBasic: answer.data });
    await Promise.all([this.loadPlan(answer.data.lineUuid), this.loadPath()]);
  }

  protected override onGeometry(): Promise<void> {
    return this.loadNearestStop();
  }

  protected override onNearestSite({ longitudeGc, latitudeGc }: DriverlessStop): void {
    // Drawing the stops fits the view to them, and must not come afterwards.
    this.drawNow();
    this.post({ action: 'set_center', data: { lng: longitudeGc, lat: latitudeGc } });
  }
}
