import { Emitter } from '@/utils/Emitter';
import { pause } from '@/utils/pause';

export interface PhoneCall {
  module: string;
  operation: string;
  /** Without the callbacks, so that a tester can read and compare them. */
  args: unknown[];
}

type Answer = (...args: unknown[]) => unknown;

/** How long a phone facility takes to answer: never in the same turn, as on a real phone. */
const ANSWER_DELAY_MS = 10;

const answers = new Map<string, unknown>();
const emitters = new Map<string, Emitter>();

const key = (module: string, operation: string) => `${module}.${operation}`;

function emitterOf(source: string): Emitter {
  const emitter = emitters.get(source) ?? new Emitter();
  emitters.set(source, emitter);
  return emitter;
}

/** The phone that the browser build runs on: it records every native call and answers it. */
export const phone = {
  calls: [] as PhoneCall[],

  /** What the operation answers from now on: a value, a function of its arguments, or an Error. */
  answer(module: string, operation: string, value: unknown): void {
    answers.set(key(module, operation), value);
  },

  /** A native event, from a module's own emitter or from "app". */
  emit(source: string, event: string, payload?: unknown): void {
    emitterOf(source).emit(event, payload);
  },

  back: () => phone.emit('app', 'backKey'),
  background: () => phone.emit('app', 'appState', 'background'),
  foreground: () => phone.emit('app', 'appState', 'active'),
};

/** Native events of a source, for the platform files of the browser build. */
export const phoneEvents = (source: string): Emitter => emitterOf(source);

/** Records a native call and gives its answer: the tester's, else `fallback`. */
export async function callPhone<T = void>(
  module: string,
  operation: string,
  args: unknown[] = [],
  fallback?: T | ((...args: never[]) => T | Promise<T>),
): Promise<T> {
  phone.calls.push({ module, operation, args: args.filter((arg) => typeof arg !== 'function') });
  const name = key(module, operation);
  const answer = answers.has(name) ? answers.get(name) : fallback;
  await pause(ANSWER_DELAY_MS);
  const value = typeof answer === 'function' ? await (answer as Answer)(...args) : answer;
  if (value instanceof Error) throw value;
  return value as T;
}
