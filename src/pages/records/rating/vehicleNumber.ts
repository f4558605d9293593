import type { Numeric } from '@/api/numeric';

/** As it is painted on the bus: "0031024" is 3-1024. Any other form stays as it came. */
export function vehicleNumber(busNo: Numeric | null | undefined): string {
  const text = String(busNo ?? '');
  const [, fleet, own] = /^(\d+)(.{4})$/.exec(text) ?? [];
  return fleet ? `${Number(fleet)}-${own}` : text;
}
