import { withProgress } from '@/components/overlay/progress';
import { formFile } from '@/platform/formFile';

import { RequestFailure, type ResponseEnvelope } from './envelope';
import { NETWORK_FAILURE } from './http';
import { parseAnswer } from './parseAnswer';
import { sessionHeaders } from './sessionHeaders';

export interface Upload {
  /** By field: the file's address on the phone, and its name for the server. */
  files: Record<string, { uri: string; name: string }>;
  texts?: Record<string, string>;
}

async function formOf({ files, texts = {} }: Upload): Promise<FormData> {
  const form = new FormData();
  for (const [field, { uri, name }] of Object.entries(files)) {
    form.append(field, await formFile(uri, name));
  }
  for (const [field, text] of Object.entries(texts)) form.append(field, text);
  return form;
}

/** A large file may take its time, as long as it gets on. */
const STALLED_MS = 60_000;

/** On phones `fetch` can't send files. */
const send = (address: string, form: FormData, headers: Record<string, string>) =>
  new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', address);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);

    let timer: ReturnType<typeof setTimeout> | undefined;
    const watch = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), STALLED_MS);
    };
    request.upload.onprogress = watch;
    request.onload = () => resolve(request.responseText);
    request.onerror = request.onabort = () => reject(new RequestFailure(NETWORK_FAILURE));
    request.onloadend = () => clearTimeout(timer);
    watch();
    request.send(form);
  });

async function exchange<Data>(address: string, upload: Upload): Promise<ResponseEnvelope<Data>> {
  const [form, headers] = await Promise.all([formOf(upload), sessionHeaders()]);
  return parseAnswer(await send(address, form, headers));
}

/**
 * Sends files to the gateway under a progress text. Completes with every answer, whatever its code,
 * and fails only without one.
 */
export const multipartUpload = <Data = unknown>(
  address: string,
  upload: Upload,
  progressText: string,
): Promise<ResponseEnvelope<Data>> => withProgress(progressText, exchange<Data>(address, upload));
