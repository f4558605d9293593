import { deliver, type FailureForm } from './deliver';
import { standInModules } from './modules';
import { callPhone } from './phone';

/** A native module as the browser build has it: each operation is recorded and answered. */
export function standInModule<M extends object>(name: string, form?: FailureForm): M {
  const members: Record<string, unknown> = standInModules[name] ?? {};
  return new Proxy({} as M, {
    get(_, operation: string) {
      const member = members[operation];
      if (member !== undefined && typeof member !== 'function') return member;
      return (...args: unknown[]) =>
        deliver(args, callPhone(name, operation, args, member as () => unknown), form);
    },
  });
}
