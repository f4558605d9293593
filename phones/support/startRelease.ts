import { act, fireEvent, render, screen } from '@testing-library/react-native/pure';
import { createElement } from 'react';
import { AppRegistry } from 'react-native';
import { format } from 'node:util';

import { connectGateway } from '../../gateway/createGateway';

import { drawnFaults } from './drawnFaults';

/** With an empty cache, starting a release compiles the whole app. */
export const COMPILING_MS = 900_000;

const STEP_MS = 250;

/** Lets time pass in steps, so that what is drawn meanwhile gets its turn. */
export async function wait(ms: number): Promise<void> {
  for (let passed = 0; passed < ms; passed += STEP_MS) {
    await act(() => jest.advanceTimersByTimeAsync(STEP_MS));
  }
}

/** Starts the app as a phone does on the day it was installed, and takes it to the main frame. */
export async function startRelease() {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  jest.useFakeTimers();
  const gateway = connectGateway();
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  jest.requireActual('../../index');
  // Only now: a release silences the console as it starts.
  const errors: string[] = [];
  console.error = (...parts) => void errors.push(format(...parts));

  // Expo registers a component of its own first.
  const [, provideApp] = register.mock.lastCall!;
  render(createElement(provideApp()));
  await wait(1000);
  fireEvent.press(screen.getByRole('button', { name: '同意' }));
  await wait(10_000);

  /** What has gone wrong since it was last asked. */
  const takeFaults = () => [
    ...errors.splice(0),
    ...gateway.faults.splice(0),
    ...drawnFaults(screen.toJSON()),
  ];
  return { gateway, takeFaults };
}
