import { text, type Answer, type Request } from './exchange';
import { UploadedFile } from './form';
import { Fault, MALFORMED } from './refusal';
import type { Call } from './service';

/** Where a kept file can be fetched by its name. */
export const UPLOADS_PATH = '/images/uploads/';

/** The files that riders have sent. */
export class Uploads {
  private readonly files = new Map<string, Buffer>();

  /** Gives the name that the file is kept under. */
  keep({ name, bytes }: UploadedFile): string {
    const kept = `${this.files.size + 1}-${name.replace(/[^\w.-]/g, '_')}`;
    this.files.set(kept, bytes);
    return kept;
  }

  byName = (name: string): Buffer | undefined => this.files.get(name);

  serve({ path }: Request): Answer {
    const bytes = this.byName(path.slice(UPLOADS_PATH.length));
    if (!bytes) return { ...text(''), status: 404 };
    return { status: 200, type: 'image/png', body: new Uint8Array(bytes) };
  }
}

/** For an endpoint: keeps the file in a field of a logged-in rider's form, and gives its name. */
export function keepUpload(call: Call, field: string): string {
  void call.rider;
  const file = call.data[field];
  if (!(file instanceof UploadedFile)) throw new Fault(MALFORMED, `请求格式错误：${field}`);
  return call.uploads.keep(file);
}
