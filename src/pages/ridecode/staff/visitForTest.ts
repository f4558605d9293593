import { CodeScreen } from '@/codes/CodeScreen';
import type { CodeSteps } from '@/codes/useCode';

import { connectGateway } from '../../../../gateway/createGateway';

/** Lets `make` work as on a screen in front, with servers of its own. The test opens it. */
export function visitForTest<View extends object, Steps extends CodeSteps>(
  make: (screen: CodeScreen, draw: (change: Partial<View>) => void) => Steps,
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
