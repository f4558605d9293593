import { deliver, type FailureAnswer } from './standIn/deliver';

/** Stands for a module that this build does not contain: every operation fails, none pretends. */
export function missingModule<M extends object>(name: string, failureAnswer?: FailureAnswer): M {
  const operation = (...args: unknown[]) =>
    deliver(args, Promise.reject(new Error(`${name}不可用`)), failureAnswer);
  return new Proxy({} as M, { get: () => operation });
}
