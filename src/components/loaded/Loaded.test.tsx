/*
 * Tests `useLoad` together with `Loaded` through a small screen whose requests stay open until the
 * test answers them. `asked` holds them in the order they were made, so a test can answer a later
 * one first. A last test draws `LoadedList` from a fixed state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { Text } from '../Text';

import { Loaded } from './Loaded';
import { LoadedList } from './LoadedList';
import { useLoad, type Load } from './useLoad';

type Stops = string[] | undefined;

/** A screen whose answers come when the test gives them, in any order. */
function openScreen() {
  const asked: { line: string; answer: (stops: Stops) => Promise<void> }[] = [];
  const ask = (line: string) => () =>
    new Promise<Stops>((resolve) => {
      asked.push({ line, answer: (stops) => act(async () => resolve(stops)) });
    });
  // Made once, outside of `Screen`: `useLoad` begins anew when the function's identity changes, so
  // one made in each render would be asked again and again.
  const questions = { 12: ask('12'), 800: ask('800') };
  let load!: Load<string[]>;
  function Screen({ line }: { line: keyof typeof questions }) {
    load = useLoad(questions[line]);
    return (
      <Loaded of={load} none="暂无站点">
        {(stops) => <Text>{stops.join()}</Text>}
      </Loaded>
    );
  }
  render(<Screen line={12} />);
  const texts = ['正在加载..', '加载失败', '暂无站点', '东门', '西门', '南门'];
  return {
    asked,
    // Gives the texts in the order of the list above, not in that of the screen.
    seen: () => texts.filter((text) => screen.queryByText(text)),
    // `void` keeps the promise from `act`, which would otherwise wait for an answer that the test
    // has yet to give.
    reload: () => act(() => void load.reload()),
    overrule: (stops: string[]) => act(() => load.overrule(stops)),
    turnTo: (line: keyof typeof questions) => screen.rerender(<Screen line={line} />),
  };
}

it('tells a failure from nothing, and keeps what is on view when a refresh fails', async () => {
  const { asked, seen, reload } = openScreen();
  expect(seen()).toEqual(['正在加载..']);
  await asked[0]?.answer(undefined);
  expect(seen()).toEqual(['加载失败']);
  fireEvent.press(screen.getByRole('button', { name: '重新加载' }));
  expect(seen()).toEqual(['正在加载..']);
  await asked[1]?.answer([]);
  expect(seen()).toEqual(['暂无站点']);
  reload();
  await asked[2]?.answer(['东门']);
  reload();
  await asked[3]?.answer(undefined);
  expect(seen()).toEqual(['东门']);
});

it('shows the newest answer to the newest question only', async () => {
  const { asked, seen, reload, overrule, turnTo } = openScreen();
  reload();
  await asked[1]?.answer(['东门']);
  await asked[0]?.answer(['西门']);
  expect(seen()).toEqual(['东门']);
  reload();
  // Request 2 is still open here; overruling cancels it, so its '西门' is dropped when it comes.
  overrule(['南门']);
  await asked[2]?.answer(['西门']);
  expect(seen()).toEqual(['南门']);
  reload();
  turnTo(800);
  expect(seen()).toEqual(['正在加载..']);
  await asked[3]?.answer(['西门']);
  expect(seen()).toEqual(['正在加载..']);
  await asked[4]?.answer(['东门']);
  expect([asked[4]?.line, ...seen()]).toEqual(['800', '东门']);
});

it('brings no pull to a list that comes in one answer', () => {
  const stops = { now: { state: 'there', value: ['东门'] }, reload: () => {} } as const;
  render(<LoadedList of={stops} renderRow={(stop) => <Text>{stop}</Text>} />);
  expect(screen.getByText('东门')).toBeVisible();
  expect(screen.UNSAFE_queryByType(RefreshControl)).toBeNull();
});
