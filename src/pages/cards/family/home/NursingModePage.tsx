import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { balanceQuery, queryHomeCardList } from '@/api/card';
import { successOf } from '@/api/endpoint';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { ListPage } from '@/components/ListPage';
import { withProgress } from '@/components/overlay/progress';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { Decrypt } from '@/utils/ciphers';
import { s } from '@/utils/scaleSize';
import { useLoaded } from '@/utils/useLoaded';

import { LinkCardButton } from '../LinkCardButton';

import { CardBlock, type NamedCard } from './CardBlock';

/** Deciphering is slow on phones: it is done here, and not while drawing. */
async function loadCards(): Promise<NamedCard[] | undefined> {
  const answer = await withProgress('加载中...', successOf(queryHomeCardList()));
  return answer?.data?.map((card) => ({ card, name: Decrypt(card.name ?? '') ?? '' }));
}

const loadBalance = async () => (await successOf(balanceQuery()))?.data?.toString();

/** The relatives' cards that the rider has linked, and the wallet that pays for them. */
export function NursingModePage() {
  const [cards, reloadCards] = useLoaded<NamedCard[]>(loadCards, []);
  const [balance, reloadBalance] = useLoaded(loadBalance, '');
  useEffect(reloadCards, [reloadCards]);
  useEffect(reloadBalance, [reloadBalance]);
  useReload(reloadCards);
  useReload(reloadBalance);

  return (
    <ListPage title="家庭卡" footer={<LinkCardButton />}>
      <View style={styles.wallet}>
        <Text style={styles.label}>
          当前余额：￥ <Text style={styles.balance}>{balance}</Text>
        </Text>
        <UIButton
          title="充值"
          onPress={() => routerHelper.navigate('NursingRechargePage')}
          containerStyle={styles.topUp}
        />
      </View>
      {cards.map((named, index) => (
        <CardBlock key={index} {...named} />
      ))}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  wallet: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: s(16),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  label: { flex: 1, fontSize: s(16) },
  balance: { fontSize: s(26), fontWeight: 'bold' },
  topUp: { width: s(84), height: s(44) },
});
