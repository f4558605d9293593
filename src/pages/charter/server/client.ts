import { RequestFailure } from '@/api/envelope';
import { exchangeText } from '@/api/http';

import { dzConfig } from './dzConfig';
import { dzFormEncode } from './dzFormEncode';

export const CHARTER_FAILURE = '接口错误';

/** Without a limit, a lost answer would lock the button that waits for it. */
const TIMEOUT_MS = 60_000;

const headers = { 'Content-Type': 'application/x-www-form-urlencoded;charset=utf-8' };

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
