import type { Numeric } from '@/api/numeric';
import { loadGroup, type GroupWithStatus } from '@/missions/loadGroup';

/** Groups with the rider's state in them, one after the other: all, or nothing. */
export async function loadGroups<const Codes extends readonly Numeric[]>(...codes: Codes) {
  const loaded: GroupWithStatus[] = [];
  for (const code of codes) {
    const one = await loadGroup(code);
    if (!one) return undefined;
    loaded.push(one);
  }
  return loaded as { [At in keyof Codes]: GroupWithStatus };
}
