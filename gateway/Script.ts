import { Dropped, json, text, type Answer } from './exchange';

/** What a test has a path answer. Only the members given differ from the usual answer. */
export interface ScriptedAnswer {
  code?: string;
  message?: string;
  data?: unknown;
  /** Sent as it is, in place of an envelope. */
  text?: string;
  /** Milliseconds before the answer. */
  delay?: number;
  /** The answer is kept back until this has ended. */
  until?: Promise<unknown>;
  /** HTTP status, 200 by default. */
  status?: number;
  /** The connection breaks before an answer. */
  dropped?: boolean;
  /** The same, but the server has done what it was asked. */
  lost?: boolean;
}

/** Stands for every path that has no scripted answer of its own. */
export const ANY_PATH = '*';

/** An answer that nobody waits for any more keeps no process running. */
const wait = (ms: number) => new Promise((resolve) => void setTimeout(resolve, ms).unref());

const replaces = ({ code, message, data, text, status }: ScriptedAnswer) =>
  [code, message, data, text, status].some((member) => member !== undefined);

/** The answers that a test has set for paths, in the order in which they are due. */
export class Script {
  private readonly next = new Map<string, ScriptedAnswer[]>();
  private readonly standing = new Map<string, ScriptedAnswer>();

  add(path: string, answers: ScriptedAnswer[]): void {
    this.next.set(path, [...(this.next.get(path) ?? []), ...answers]);
  }

  keep(path: string, answer: ScriptedAnswer): void {
    this.standing.set(path, answer);
  }

  /** The path's scripted answer, or the usual one where none is due. */
  async play(path: string, usual: () => Answer): Promise<Answer> {
    const scripted =
      this.next.get(path)?.shift() ?? this.standing.get(path) ?? this.standing.get(ANY_PATH);
    if (!scripted) return usual();
    if (scripted.delay) await wait(scripted.delay);
    await scripted.until;
    if (scripted.lost) usual();
    if (scripted.lost || scripted.dropped) throw new Dropped(path);
    if (!replaces(scripted)) return usual();
    const { code = '9000', message = '', data, status = 200 } = scripted;
    const answer =
      scripted.text === undefined ? json({ code, message, data }) : text(scripted.text);
    return { ...answer, status };
  }
}
