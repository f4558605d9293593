import { routerHelper } from '../navigation/routerHelper';
import { store } from '../store';

/** Opens the main frame anew, and alone, with the home tab for blind riders. */
export async function startVoiceMode(): Promise<void> {
  await store.save('ISBindPerson', 1);
  routerHelper.reset({ name: 'MainTabPage' });
}
