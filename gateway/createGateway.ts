import { openEnvelope } from './envelope';
import { json, plainFields, type Answer, type Request } from './exchange';
import { fetchFrom } from './fetch';
import { isForm, openForm } from './form';
import { openCall } from './openCall';
import { Payments } from './Payments';
import { findPlainServer } from './plainServers';
import { Fault, Refusal, UNKNOWN_PATH } from './refusal';
import { Riders } from './Riders';
import { Script, type ScriptedAnswer } from './Script';
import { findEndpoint } from './services';
import { Uploads, UPLOADS_PATH } from './Uploads';
import { withHost } from './wholeAddress';

export interface ReceivedRequest {
  path: string;
  headers: Record<string, string>;
  data: unknown;
}

/** A development server runs for days: it keeps the newest requests only. */
const KEPT_REQUESTS = 1000;

/** The gateway's own paths go without its address, as in the app's catalogue. */
const shortPath = (path: string) => path.replace(/^\/gateway(?=\/)/, '');

/** The operator's servers, with a state of their own. */
export function createGateway({ clock = Date.now }: { clock?: () => number } = {}) {
  const riders = new Riders();
  const payments = new Payments();
  const uploads = new Uploads();
  const script = new Script();
  const requests: ReceivedRequest[] = [];
  const faults: string[] = [];
  function world() {
    const now = clock();
    payments.hear(now);
    return { riders, payments, uploads, now };
  }

  function answerCall(path: string, data: unknown, headers: Record<string, string>): Answer {
    const endpoint = findEndpoint(path);
    if (!endpoint) throw new Fault(UNKNOWN_PATH, `没有这个接口：${shortPath(path)}`);
    const call = openCall(data, headers, world());
    return json(
      { code: '9000', message: '请求成功', data: endpoint(call) },
      withHost(headers.host),
    );
  }

  function refuse(error: unknown): Answer {
    if (!(error instanceof Refusal)) throw error;
    if (error instanceof Fault) {
      console.warn(error.message);
      faults.push(error.message);
    }
    return json({ code: error.code, message: error.message, data: error.data });
  }

  async function handle(request: Request): Promise<Answer> {
    const { path, headers } = request;
    if (path.startsWith(UPLOADS_PATH)) return uploads.serve(request);
    const open = isForm(request) ? openForm : openEnvelope;
    const plainServer = findPlainServer(path);
    try {
      const data = plainServer ? plainFields(request) : open(request);
      requests.push({ path: shortPath(path), headers, data });
      if (requests.length > KEPT_REQUESTS) requests.shift();
      return await script.play(shortPath(path), () =>
        plainServer ? plainServer(request, world()) : answerCall(path, data, headers),
      );
    } catch (error) {
      return refuse(error);
    }
  }

  return {
    handle,
    fetch: fetchFrom(handle),
    riders,
    requests,
    /** Malformed and unknown requests so far: faults of the app. */
    faults,
    /** The path's next answers, one request each. */
    next: (path: string, ...answers: ScriptedAnswer[]) => script.add(path, answers),
    /** The path's answer from now on. */
    always: (path: string, answer: ScriptedAnswer) => script.keep(path, answer),
  };
}

export type Gateway = ReturnType<typeof createGateway>;

/** For a test: a gateway of its own, which answers whatever the app asks from now on. */
export function connectGateway(): Gateway {
  const gateway = createGateway();
  globalThis.fetch = gateway.fetch;
  return gateway;
}
