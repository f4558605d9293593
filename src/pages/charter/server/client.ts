import dayjs from 'dayjs';

import { RequestFailure } from '@/api/envelope';
import { exchangeText } from '@/api/http';
import { settings } from '@/app/settings/settings';

export const CHARTER_FAILURE = '接口错误';

export const dzConfig = { prod_https: settings.charter.server };

/** Without a limit, a lost answer would lock the button that waits for it. */
const TIMEOUT_MS = 60_000;

const headers = { 'Content-Type': 'application/x-www-form-urlencoded;charset=utf-8' };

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

async function post(path: string, body?: string): Promise<string> {
  const address = dzConfig.prod_https + path;
  try {
    const request = { method: 'POST', headers, body };
    return await exchangeText(address, request, TIMEOUT_MS, ({ status }) => status === 200);
  } catch {
    throw new RequestFailure(CHARTER_FAILURE);
  }
}

function jsonOrText(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}

/** Sends the fields in the address. */
export async function dzQueryPost(path: string, fields: object = {}): Promise<unknown> {
  const query = dzFormEncode(fields);
  return jsonOrText(await post(query ? `${path}?${query}` : path));
}

/** Sends the fields as a form, and gives the answer letter for letter. */
export const dzFormText = (path: string, fields?: object | string): Promise<string> =>
  post(path, typeof fields === 'object' ? dzFormEncode(fields) : fields);

/** Sends the fields as a form. */
export const dzFormPost = async (path: string, fields?: object | string): Promise<unknown> =>
  jsonOrText(await dzFormText(path, fields));
