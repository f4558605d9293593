import type { RichTextKey } from '@/api/universal';

import { eventBus } from '../eventBus';
import { routerHelper } from '../navigation/routerHelper';
import { openRichText } from '../richText/openRichText';

import { gateDialog } from './gateDialog';

/** Every return to these passes the gates. */
const GATED = ['FirstFFFBg', 'MainTabPage'];

/** A return to the app brings the dialog over any screen, and so must the end of the reading. */
function checkAgainAfterReading(): void {
  const watch = eventBus.addListener('stackChanged', () => {
    const stack = routerHelper.stack();
    if (stack.includes('ArticleDetailPage')) return;
    watch.remove();
    if (!GATED.includes(stack.at(-1) ?? '')) eventBus.emit('goBackAgreeTwo');
  });
}

/** The article takes the gate dialog's place; coming back from it shows the dialog again. */
export const openAgreementArticle = (article: RichTextKey): void =>
  void openRichText(article, () => {
    gateDialog.close();
    checkAgainAfterReading();
  });
