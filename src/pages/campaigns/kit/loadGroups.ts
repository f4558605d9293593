import type { Numeric } from '@/api/numeric';
import { loadGroup, type GroupWithStatus } from '@/missions/loadGroup';

/** What `load` gives for each code, one after the other: all, or nothing. */
export async function inTurn<Code, Loaded>(
  codes: readonly Code[],
  load: (code: Code) => Promise<Loaded | undefined>,
): Promise<Loaded[] | undefined> {
  const loaded: Loaded[] = [];
  for (const code of codes) {
    const one = await load(code);
    if (!one) return undefined;
    loaded.push(one);
  }
  return loaded;
}

/** Groups with the rider's state in them: all, or nothing. */
export const loadGroups = <const Codes extends readonly Numeric[]>(...codes: Codes) =>
  inTurn<Numeric, GroupWithStatus>(codes, (code) => loadGroup(code)) as Promise<
    { [At in keyof Codes]: GroupWithStatus } | undefined
  >;
