/*
 * Sends one request and hands back the answer's body as unparsed text; a failure on the way
 * reaches the caller as a RequestFailure without a code.
 */
import { myConfig } from '@/app/config';

import { RequestFailure } from './envelope';

/** Told for no connection, a time-out and an HTTP error alike. */
export const NETWORK_FAILURE = '网络开小差了，请稍后再试';

/** One exchange with a server, given up after `timeout` milliseconds. */
export async function exchangeText(
  address: string,
  request: RequestInit,
  timeout: number,
  accepts = (answer: Response) => answer.ok,
): Promise<string> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    const answer = await fetch(address, { ...request, signal: abort.signal });
    if (!accepts(answer)) throw new Error(`HTTP ${answer.status}`);
    // Awaited here, so that a body which breaks off or outlasts the timer still ends in the catch
    // below.
    return await answer.text();
  } catch (error) {
    // Logs the address only up to its "?", so the query's values stay out of the log.
    console.warn(`No answer from ${address.replace(/\?.*/, '')}`, error);
    throw new RequestFailure(NETWORK_FAILURE);
  } finally {
    clearTimeout(timer);
  }
}

export const postJson = (
  address: string,
  body: string,
  headers: Record<string, string>,
  timeout: number,
): Promise<string> => {
  // A header given by the caller replaces a common one spelled the same.
  const request = {
    method: 'POST',
    body,
    headers: { ...myConfig.request.commonHeaders, ...headers },
  };
  return exchangeText(address, request, timeout);
};
