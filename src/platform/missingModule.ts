import { deliver, type FailureForm } from './standIn/deliver';

/**
 * Stands for a module that this build does not contain: every operation fails, none pretends. Who
 * only registers for what the module may ask one day is never called.
 */
export function missingModule<M extends object>(name: string, form?: FailureForm): M {
  const fail = (...args: unknown[]) => {
    console.warn(`The native module ${name} is not linked`);
    return deliver(args, Promise.reject(new Error('当前版本不支持此功能')), form);
  };
  const ignore = () => {};
  return new Proxy({} as M, {
    get: (_, operation: string) => (operation.startsWith('register') ? ignore : fail),
  });
}
