/*
 * Takes a multipart body apart into named fields without losing file bytes. The body is handled as
 * a Latin-1 string, so string positions equal byte positions, and a line break put in front lets
 * the first boundary match the same separator as the later ones.
 */
import type { Request } from './exchange';
import { Fault, MALFORMED } from './refusal';
import type { Fields } from './service';

export class UploadedFile {
  constructor(
    readonly name: string,
    readonly bytes: Buffer,
  ) {}
}

export const isForm = ({ headers }: Request): boolean =>
  !!headers['content-type']?.startsWith('multipart/form-data');

const END_OF_HEAD = '\r\n\r\n';

function readPart(part: string): [field: string, value: string | UploadedFile] {
  const end = part.indexOf(END_OF_HEAD);
  // The Latin-1 text is turned back into its bytes and then read as UTF-8, which keeps Chinese
  // names whole.
  const head = Buffer.from(part.slice(0, end), 'latin1').toString();
  const content = Buffer.from(part.slice(end + END_OF_HEAD.length), 'latin1');
  const field = /; name="(.*?)"/.exec(head)?.[1] ?? '';
  // An empty `filename` still makes the part a file.
  const name = /; filename="(.*?)"/.exec(head)?.[1];
  return [field, name === undefined ? content.toString() : new UploadedFile(name, content)];
}

/** The fields of a multipart request: texts and files. It has no envelope. */
export function openForm({ headers, bytes }: Request): Fields {
  const boundary = /boundary="?([^";]+)/.exec(headers['content-type'] ?? '')?.[1];
  if (!boundary || !bytes) throw new Fault(MALFORMED, '请求格式错误：boundary');
  if (headers.authtoken && !headers.systemid) throw new Fault(MALFORMED, '请求格式错误：systemId');
  // Latin-1 has one character for each byte.
  const parts = `\r\n${bytes.toString('latin1')}`.split(`\r\n--${boundary}`).slice(1, -1);
  return Object.fromEntries(parts.map(readPart));
}
