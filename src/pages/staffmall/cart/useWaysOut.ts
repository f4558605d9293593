import { useNavigation, usePreventRemove } from '@react-navigation/native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';
import { useEvent } from '@/app/useEvent';
import { useScreenLife } from '@/app/useScreenLife';
import { openIn } from '@/pages/points/mall/Mall';

import { staffMall } from '../staffMall';

import type { Cart } from './Cart';

/** Every way out of the cart saves its quantities first: also the back key and the swipe. */
export function useWaysOut(cart: Cart, hasEdits: boolean) {
  const navigation = useNavigation();
  // A save that ends the session puts the login over the cart.
  const { isOnTop } = useScreenLife();

  useEvent('userUpdata', () => {
    void isUserLogin().then((isStillThere) => isStillThere || cart.dropEdits());
  });

  const goBackWith = async (back: () => void) => {
    if (cart.isSaving()) return;
    await cart.saveEditingItems();
    if (isOnTop()) back();
  };

  usePreventRemove(hasEdits, ({ data: { action } }) => {
    const goOn = () => navigation.dispatch(action);
    if (action.type === 'GO_BACK' || action.type === 'POP') void goBackWith(goOn);
    else void cart.saveEditingItems().then(goOn);
  });

  const settle = async () => {
    const cartInfo = await cart.settle();
    if (cartInfo.length > 0 && isOnTop()) openIn(staffMall, 'orderForm', { cartInfo });
  };

  return { goBack: () => goBackWith(routerHelper.goBack), settle };
}
