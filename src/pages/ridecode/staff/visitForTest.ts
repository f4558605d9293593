import { CodeScreen } from '@/codes/CodeScreen';

import { connectGateway } from '../../../../gateway/createGateway';

interface Source {
  open(): void;
  close(): void;
}

/** Lets `make` work as on a screen in front, with servers of its own. The test opens it. */
export function visitForTest<View extends object, Code extends Source>(
  make: (screen: CodeScreen, draw: (change: Partial<View>) => void) => Code,
  first: View,
) {
  const gateway = connectGateway();
  const screen = new CodeScreen();
  screen.enter();
  let view = first;
  const code = make(screen, (change) => (view = { ...view, ...change }));
  return {
    gateway,
    code,
    view: () => view,
    /** What a path was asked for so far. */
    asked: (path: string) =>
      gateway.requests.filter((request) => request.path === path).map(({ data }) => data),
  };
}
