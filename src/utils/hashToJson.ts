export interface NestedRecord {
  [key: string]: string | NestedRecord | undefined;
}

const emptyRecord = () => Object.create(null) as NestedRecord;

/** Nothing when it can't be read. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/**
 * Reads "a.x=1&b=2" as { a: { x: '1' }, b: '2' }. Of several values for one key the smallest that is
 * not empty stays. The text comes from outside: its records have no prototype that it could reach.
 */
export function hashToJson(text: string): NestedRecord {
  const result = emptyRecord();
  for (const pair of text.split('&').sort()) {
    const equals = pair.indexOf('=');
    if (equals < 0) continue;
    const path = pair.slice(0, equals).split('.');
    const key = path.pop() ?? '';
    // "a.x" sorts before "a=", so a text never lies in the way of a record.
    const record = path.reduce((at, name) => (at[name] ??= emptyRecord()) as NestedRecord, result);
    record[key] ||= decode(pair.slice(equals + 1));
  }
  return result;
}
