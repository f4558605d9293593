/*
 * Renders a frame under a bottom inset of 48 and checks who leaves that room. The frame takes it
 * as margin and its own content sees 0, while the sheet opened from within still sees the full 48.
 */
import { render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { BottomInset } from '@/components/BottomInset';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { Sheet } from '@/components/Sheet';

import { ScreenFrame } from './ScreenFrame';

test('room for the navigation bar is kept once below a screen, and once below its sheet', () => {
  jest.useFakeTimers();
  render(
    <SafeAreaInsetsContext value={{ top: 24, bottom: 48, left: 0, right: 0 }}>
      <OverlayHost>
        <ScreenFrame>
          <BottomInset />
          <Sheet visible title="选择" onRequestClose={() => {}}>
            {null}
          </Sheet>
        </ScreenFrame>
      </OverlayHost>
    </SafeAreaInsetsContext>,
  );
  const view = (parent: typeof screen.root) => parent.findAllByType('View' as never)[0];
  // Only one `BottomInset` is written above; the second comes with the sheet, whose children are
  // null.
  const [inScreen, inSheet] = screen.UNSAFE_getAllByType(BottomInset).map(view);
  expect(view(screen.UNSAFE_getByType(ScreenFrame))).toHaveStyle({ marginBottom: 48 });
  expect(inScreen).toHaveStyle({ height: 0 });
  expect(inSheet).toHaveStyle({ height: 48 });
});
