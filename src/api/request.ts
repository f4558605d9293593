import dayjs from 'dayjs';

import { myConfig } from '@/app/config';
import { routerHelper } from '@/app/navigation/routerHelper';
import { endSession } from '@/app/session';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { getUuid } from '@/utils/getUuid';

import {
  PHONE_NOT_BOUND,
  RequestFailure,
  SESSION_ENDED,
  SUCCESS,
  type ResponseEnvelope,
} from './envelope';
import { NETWORK_FAILURE, postJson } from './http';
import { sessionHeaders, type OwnHeaders } from './sessionHeaders';

export interface CallOptions {
  /** Sent beside the session's own. A function is asked at each call. */
  headers?: OwnHeaders | (() => Promise<OwnHeaders>);
  timeout?: number;
  /** A refusal shows no toast. */
  quiet?: boolean;
  /** A missing network shows no toast. */
  quietOffline?: boolean;
}

/** For what is asked again and again: without a network each call would bring a toast. */
export const silent: CallOptions = { quiet: true, quietOffline: true };

const NEVER_TOLD = '1205';

interface Exchange<Data> {
  answer: ResponseEnvelope<Data>;
  succeeded: boolean;
  /** The session's or a partner's token that the call carried. */
  token: string | null;
}

async function envelope(body: unknown): Promise<string> {
  const userId = await store.get('userId');
  return JSON.stringify({
    version: '1.0.0',
    cityCode: '3000',
    appCode: 'hc-bus',
    actionId: `${dayjs().format('YY-MM-DD_HH-mm-ss__ms')}${userId}${getUuid(4, 16)}`,
    data: body,
  });
}

function readEnvelope<Data>(text: string): ResponseEnvelope<Data> | null {
  try {
    const answer: unknown = JSON.parse(text);
    if (typeof answer !== 'object' || !answer) return null;
    const read = answer as ResponseEnvelope<Data>;
    // Some services say "nothing" with an empty text, also in the place of a list or a record.
    return read.data === '' ? { ...read, data: null } : read;
  } catch {
    return null;
  }
}

async function exchange<Data>(
  address: string,
  body: unknown,
  { headers, timeout = myConfig.request.timeout }: CallOptions,
): Promise<Exchange<Data>> {
  const own = typeof headers === 'function' ? await headers() : headers;
  const [sent, message] = await Promise.all([sessionHeaders(own), envelope(body)]);
  const text = await postJson(address, message, sent, timeout);
  const answer = readEnvelope<Data>(text);
  return {
    // A bare text, or nothing, completes the call without a code.
    answer: answer ?? { code: '', data: text as Data },
    succeeded: !answer || answer.code === SUCCESS,
    token: sent.authToken ?? null,
  };
}

const failureOf = ({ message, code, data }: ResponseEnvelope) =>
  new RequestFailure(message ?? '', code, data);

/**
 * An answer may come late, or speak of a partner's token: only its own session ends with it. Says
 * whether that was the rider's.
 */
async function refuseSession(token: string | null): Promise<boolean> {
  if (token !== (await store.get('token'))) return false;
  await endSession();
  routerHelper.navigateForAPI('LoginPage');
  return true;
}

async function post<Data>(
  address: string,
  body?: unknown,
  options: CallOptions = {},
): Promise<ResponseEnvelope<Data>> {
  const { answer, succeeded, token } = await exchange<Data>(address, body, options).catch(
    (failure: unknown) => {
      if (!options.quietOffline) toastUtil.reason({ message: NETWORK_FAILURE });
      throw failure;
    },
  );
  const code = String(Number(answer.code ?? 0));
  if (succeeded || code === PHONE_NOT_BOUND) return answer;

  const sessionEnded = SESSION_ENDED.includes(code) && (await refuseSession(token));
  const told = sessionEnded || (!options.quiet && answer.code !== NEVER_TOLD);
  if (told && answer.message) toastUtil.fail(answer.message);
  throw failureOf(answer);
}

/** As `post`, but shows nothing and never ends the session. */
async function postNoMsg<Data>(
  address: string,
  body?: unknown,
  options: CallOptions = {},
): Promise<ResponseEnvelope<Data>> {
  const { answer, succeeded } = await exchange<Data>(address, body, options);
  if (succeeded) return answer;
  throw failureOf(answer);
}

/** Hands every answer back as it comes, for callers that read all codes themselves. */
async function postRaw<Data>(
  address: string,
  body?: unknown,
  options: CallOptions = {},
): Promise<ResponseEnvelope<Data>> {
  return (await exchange<Data>(address, body, options)).answer;
}

export const apiRequest = { post, postNoMsg };
export const apiRequestRaw = { post: postRaw };
