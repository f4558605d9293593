/*
 * Lets the rider edit a card number and sends it to the server, then leaves the page once the
 * change has succeeded.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { SUCCESS } from '@/api/envelope';
import { updateYktCard } from '@/api/tickets';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { ListPage } from '@/components/ListPage';
import { toastUtil } from '@/components/overlay/toast';
import { Text } from '@/components/Text';
import { TextField } from '@/components/TextField';

import type { CardsRoutes } from '../../routes';
import { LargeButton } from '../LargeButton';
import { large } from '../largeType';

const LEAVE_MS = 1000;

/** Changes the number of the rider's physical card. */
export function ElderlyCardNumPage({ route }: ScreenProps<CardsRoutes['ElderlyCardNumPage']>) {
  // The number from the route only fills the field at first; after that the field's own state
  // counts.
  const [oldManYktNo, setNumber] = useState(route.params?.oldManYktNo ?? '');
  const screen = useScreenLife();

  const submit = async () => {
    const call = updateYktCard({ oldManYktNo }).catch(toastUtil.reason);
    // Without an answer, or with a code other than SUCCESS, the page stays open and keeps the
    // typed number for another try.
    if ((await screen.withProgress('修改中...', call))?.code !== SUCCESS) return;
    toastUtil.success('修改成功');
    // The second of delay leaves time to read the toast.
    await screen.goBackAfter(LEAVE_MS);
  };

  return (
    <ListPage
      title="敬老卡号"
      footer={<LargeButton title="提交" disabled={!oldManYktNo} onPress={submit} />}
    >
      <View style={[large.card, large.row]}>
        <Text style={large.text}>敬老卡号</Text>
        <TextField
          label="请输入敬老卡号"
          value={oldManYktNo}
          onChangeText={setNumber}
          style={large.value}
        />
      </View>
    </ListPage>
  );
}
