import { routerHelper } from '../navigation/routerHelper';

let tellEntered: () => void;

/** Settles once the main frame has taken the start picture's place. */
export const mainEntered = new Promise<void>((resolve) => {
  tellEntered = resolve;
});

/** Whatever has opened above the start picture by now (a login, a push's screen) stays on top. */
export function enterMain(): void {
  routerHelper.substitute('FirstFFFBg', { name: 'MainTabPage' });
  tellEntered();
}
