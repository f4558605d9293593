/*
 * Renders the page with a given size in the config, moves the slider or leaves it alone, and
 * presses "完成". Config, store and navigation are then checked together.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { myConfig } from '@/app/config';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';

import { SetFontSizePage } from './SetFontSizePage';

/**
 * Both coordinates are the same, as if the slider began at the left edge of the screen.
 */
const at = (pageX: number) => ({ nativeEvent: { pageX, locationX: pageX } });

// On a slider 300 wide, a release at 150 is half way and gives 2, while 149 gives 0.
it.each([
  ['as it was', 2, [], 2],
  ['standard, for a size that is neither', 1, [], 0],
  ['large from the middle on', 0, [100, 150], 2],
  ['standard before the middle', 2, [300, 149], 0],
])('"完成" stores the size %s', async (_, before, [grant, release], after) => {
  const goBack = jest.spyOn(routerHelper, 'goBack').mockImplementation();
  myConfig.ADD_FONT_SISE = before;
  render(<SetFontSizePage />);
  const slider = screen.getByRole('slider');
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 300 } } });
  if (grant && release) {
    fireEvent(slider, 'responderGrant', at(grant));
    fireEvent(slider, 'responderRelease', at(release));
  }

  await act(async () => fireEvent.press(screen.getByRole('button', { name: '完成' })));
  expect(myConfig.ADD_FONT_SISE).toBe(after);
  expect(await store.get('ADD_FONT_SISE')).toBe(after);
  expect(goBack).toHaveBeenCalled();
});
