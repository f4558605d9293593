import type { Request } from './exchange';
import { Fault, MALFORMED } from './refusal';

type Fields = Record<string, unknown>;

/** Time of the call, then the minute, the second, the user id and four hexadecimal digits. */
const ACTION_ID = /^\d\d-\d\d-\d\d_\d\d-\d\d-\d\d__\d{2,4}\w+[0-9A-F]{4}$/;

const rules: [field: string, holds: (value: unknown) => boolean][] = [
  ['version', (value) => value === '1.0.0'],
  ['cityCode', (value) => value === '3000'],
  ['appCode', (value) => value === 'hc-bus'],
  ['actionId', (value) => typeof value === 'string' && ACTION_ID.test(value)],
];

function parseRecord(body: string): Fields | null {
  try {
    const value: unknown = JSON.parse(body);
    return typeof value === 'object' ? (value as Fields | null) : null;
  } catch {
    return null;
  }
}

const malformed = (what: string) => new Fault(MALFORMED, `请求格式错误：${what}`);

/** The call's own body. Whatever else is not as agreed is refused by name. */
export function openEnvelope({ method, headers, body }: Request): unknown {
  if (method !== 'POST') throw malformed(method);
  const type = headers['content-type'] ?? '';
  if (!type.startsWith('application/json')) throw malformed(`Content-Type ${type}`);
  if (headers.authtoken && !headers.systemid) throw malformed('systemId');

  const envelope = parseRecord(body);
  if (!envelope) throw malformed('JSON');
  const broken = rules.find(([field, holds]) => !holds(envelope[field]));
  if (broken) throw malformed(`${broken[0]} ${JSON.stringify(envelope[broken[0]])}`);
  return envelope.data;
}
