/** The first and the last stop from "市民广场-澈港东站", without one pair of each kind of brackets. */
export function endStops(s2eName?: string | null): [first: string, last: string] {
  const names = ['(', ')', '（', '）'].reduce(
    (text, bracket) => text.replace(bracket, ''),
    s2eName ?? '',
  );
  const [first = '', last = ''] = names.split('-');
  return [first, last];
}
