/*
 * Puts the calls for adding, changing and deleting an address behind the shared form. Each call
 * waits for `asRider` to add the rider's number and then goes to `change`, which leaves the screen
 * only on success, so that after a failure the form is still there with what was typed.
 */
import { answerOf } from '@/api/answers';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { addAddress, deleteAddress, modifyAddress } from '@/api/mall';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { useScreenLife } from '@/app/useScreenLife';
import { useOneAtATime } from '@/utils/useOneAtATime';

import { asRider } from '../asRider';
import type { MallScreenProps } from '../Mall';
import { HeaderLink } from '../../parts/TextLink';

import { AddressForm, tell } from './AddressForm';

/** Waits for a change, and tells how it went: "保存成功" outlives the screen. */
async function change(
  screen: ScreenLife,
  deed: string,
  call: Promise<ResponseEnvelope>,
): Promise<void> {
  // Without an answer nothing is told and the screen is not left.
  const answer = await screen.whileOpen(answerOf(call));
  if (!answer) return;
  if (answer.code !== SUCCESS) return tell(`${deed}失败`, answer.message);
  tell(`${deed}成功`);
  screen.leave(routerHelper.goBackUnheard);
}

export function AddAddress() {
  const screen = useScreenLife();
  return (
    <AddressForm
      title="添加收货地址"
      onSave={(form) => change(screen, '创建', asRider(form).then(addAddress))}
    />
  );
}

export function EditAddress({ route }: MallScreenProps<'editAddress'>) {
  const screen = useScreenLife();
  const run = useOneAtATime();
  const address = route.params?.address;
  // Without an address there is nothing to edit, so the screen becomes the one for adding. The
  // hooks stand above this return because React needs them in the same order on every render.
  if (!address) return <AddAddress />;
  const { userAddressId } = address;

  const remove = () =>
    run(() => change(screen, '删除', asRider({ userAddressId }).then(deleteAddress)));
  const askToRemove = () =>
    void screen.ask({
      title: '确认删除',
      content: '确定要删除这个地址吗？',
      buttons: [{ text: '取消' }, { text: '确定', primary: true, onPress: remove }],
      dismissible: true,
    });

  // The form gives back no id, so it is added here; otherwise the call would not say which address
  // is meant.
  return (
    <AddressForm
      title="编辑地址"
      address={address}
      rightView={<HeaderLink text="删除" onPress={askToRemove} />}
      onSave={(form) =>
        change(screen, '保存', asRider({ ...form, userAddressId }).then(modifyAddress))
      }
    />
  );
}
