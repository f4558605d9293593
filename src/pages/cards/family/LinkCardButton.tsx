/*
 * A button, shared by the family card pages, that opens NursingCardSourcePage.
 */
import { routerHelper } from '@/app/navigation/routerHelper';
import { UIButton } from '@/components/UIButton';

export const LinkCardButton = () => (
  <UIButton title="关联公交卡" onPress={() => routerHelper.navigate('NursingCardSourcePage')} />
);
