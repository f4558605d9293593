import dayjs from 'dayjs';

import { myConfig } from '@/app/config';
import { routerHelper } from '@/app/navigation/routerHelper';
import { endSession } from '@/app/session';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';
import { AppSystemId } from '@/utils/enums';
import { getUuid } from '@/utils/getUuid';

import { RequestFailure, SUCCESS, type ResponseEnvelope } from './envelope';
import { postJson } from './http';

export interface CallOptions {
  /** Sent beside the session's own. A non-empty `authToken` takes the place of the session's. */
  headers?: Record<string, string>;
  timeout?: number;
  /** A refusal shows no toast. */
  quiet?: boolean;
  /** A missing network shows no toast. */
  quietOffline?: boolean;
}

const SESSION_CODES = ['1000', '1003', '1005'];
const PHONE_NOT_BOUND = '6006';
const NEVER_TOLD = '1205';

interface Exchange<Data> {
  answer: ResponseEnvelope<Data>;
  /** The body was a text or nothing: the call completes without a code. */
  bare: boolean;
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

async function sessionHeaders(own: Record<string, string> = {}): Promise<Record<string, string>> {
  if (own.authToken) return own;
  const { authToken: _, ...others } = own;
  const token = await store.get('token');
  return token ? { ...others, authToken: token, systemId: AppSystemId.cgbusappNew } : others;
}

/** Relative addresses belong to the "universal" service. */
const absolute = (address: string) =>
  /^https?:/.test(address) ? address : `${myConfig.request.baseUrl}/${address.replace(/^\//, '')}`;

function parseRecord<Data>(text: string): ResponseEnvelope<Data> | null {
  try {
    const answer: unknown = JSON.parse(text);
    return typeof answer === 'object' ? (answer as ResponseEnvelope<Data> | null) : null;
  } catch {
    return null;
  }
}

async function exchange<Data>(
  address: string,
  body: unknown,
  { headers, timeout = myConfig.request.timeout }: CallOptions,
): Promise<Exchange<Data>> {
  const session = await sessionHeaders(headers);
  const text = await postJson(absolute(address), await envelope(body), session, timeout);
  const answer = parseRecord<Data>(text);
  return {
    answer: answer ?? { code: '', data: text as Data },
    bare: !answer,
    token: session.authToken ?? null,
  };
}

const failureOf = ({ message = '', code, data }: ResponseEnvelope) =>
  new RequestFailure(message, code, data);

/** An answer may come late, or speak of a partner's token: only its own session ends with it. */
async function refuseSession(token: string | null, message = ''): Promise<void> {
  if (token === (await store.get('token'))) {
    await endSession();
    routerHelper.navigateForAPI('LoginPage');
  }
  if (message) toastUtil.fail(message);
}

async function post<Data>(
  address: string,
  body?: unknown,
  options: CallOptions = {},
): Promise<ResponseEnvelope<Data>> {
  const { answer, bare, token } = await exchange<Data>(address, body, options).catch(
    (failure: RequestFailure) => {
      if (!options.quietOffline) toastUtil.message(failure.message);
      throw failure;
    },
  );
  if (bare || answer.code === SUCCESS) return answer;

  const code = String(Number(answer.code ?? 0));
  if (code === PHONE_NOT_BOUND) return answer;
  if (SESSION_CODES.includes(code)) {
    await refuseSession(token, answer.message);
  } else if (answer.message && !options.quiet && answer.code !== NEVER_TOLD) {
    toastUtil.fail(answer.message);
  }
  throw failureOf(answer);
}

/** As `post`, but shows nothing and never ends the session. */
async function postNoMsg<Data>(
  address: string,
  body?: unknown,
  options: CallOptions = {},
): Promise<ResponseEnvelope<Data>> {
  const { answer, bare } = await exchange<Data>(address, body, options);
  if (bare || answer.code === SUCCESS) return answer;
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
