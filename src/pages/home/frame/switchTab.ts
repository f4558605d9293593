import type { AppEvents } from '@/app/events';

type TabEvent = {
  [Name in keyof AppEvents]: AppEvents[Name] extends void ? Name : never;
}[keyof AppEvents];

export interface TabCalls {
  /** The tab on view; -1 before the first switch. */
  selected: () => number;
  emit: (event: TabEvent) => void;
  isUserLogin: () => Promise<boolean>;
  openLogin: () => void;
  select: (index: number) => void;
}

const HOME = 0;
const WALLET = 2;
const MINE = 3;
const NEED_LOGIN = [1, WALLET];

/** Goes to a tab, past its login gate, and tells the pages that were left and entered. */
export async function switchTab(index: number, calls: TabCalls): Promise<void> {
  calls.emit(index === HOME ? 'refreshBusTimerHandle_start' : 'refreshBusTimerHandle_stop');
  if (NEED_LOGIN.includes(index) && !(await calls.isUserLogin())) {
    // The home tab stays in front, also when a quick second tap keeps the login from opening.
    if (calls.selected() === HOME) calls.emit('refreshBusTimerHandle_start');
    calls.openLogin();
    return;
  }
  if (index === WALLET) calls.emit('upJF');
  calls.select(index);
  if (index === MINE) calls.emit('changeUserData');
  calls.emit('keyboardDis');
}
