import type { RichTextKey } from '@/api/universal';

import { _getRichTex } from '../richText/_getRichTex';

import { gateDialog } from './gateDialog';

/** The article takes the gate dialog's place; coming back from it shows the dialog again. */
export const openAgreementArticle = (article: RichTextKey): void =>
  void _getRichTex(article, gateDialog.close);
