import dayjs from 'dayjs';

function pairs(key: string, value: unknown): string[] {
  if (value == null || value === '') return [];
  if (value instanceof Date) return pairs(key, dayjs(value).format('YYYY-MM-DD'));
  if (typeof value !== 'object') return [`${key}=${encodeURIComponent(String(value))}`];
  return Object.entries(value).flatMap(([name, member]) => pairs(`${key}[${name}]`, member));
}

/**
 * A form as the charter server reads it: `obj[day]` with its brackets unescaped, a blank as %20, and
 * no pair for what is absent or the empty text.
 */
export const dzFormEncode = (fields: object): string =>
  Object.entries(fields)
    .flatMap(([name, value]) => pairs(name, value))
    .join('&');
