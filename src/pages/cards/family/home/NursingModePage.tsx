/*
 * Shows the wallet's balance with a button to top it up and, below, a block for each linked card.
 * Balance and cards are two independent loads, so one can fail while the other is on view.
 * loadCards pairs each card with its name in the clear, and CardBlock takes the pair as its props.
 * The function given to useReload renews both loads together.
 */
import { StyleSheet, View } from 'react-native';

import { rowsOf } from '@/api/answers';
import { askBalance } from '@/api/askBalance';
import { queryHomeCardList } from '@/api/card';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useReload } from '@/app/useReload';
import { useScreenLife } from '@/app/useScreenLife';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useLoad } from '@/components/loaded/useLoad';
import { ReloadButton } from '@/components/ReloadButton';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { Decrypt } from '@/utils/ciphers';
import { s } from '@/utils/scaleSize';

import { LinkCardButton } from '../LinkCardButton';

import { CardBlock, type NamedCard } from './CardBlock';

/** Deciphering is slow on phones: it is done here, and not while drawing. */
async function loadCards(): Promise<NamedCard[] | undefined> {
  const cards = await rowsOf(queryHomeCardList());
  // A result of undefined is passed on as it is, not turned into an empty list. The card keeps its
  // enciphered fields, which the detail page deciphers for itself.
  return cards?.map((card) => ({ card, name: Decrypt(card.name ?? '') ?? '' }));
}

/** The relatives' cards that the rider has linked, and the wallet that pays for them. */
export function NursingModePage() {
  const screen = useScreenLife();
  const cards = useLoad(loadCards);
  // The state is kept whole, since the page tells three cases apart: there shows the amount,
  // failed offers a reload, and while loading the label stands alone.
  const { now: balance, reload: reloadBalance } = useLoad(askBalance);
  useReload(() => {
    void reloadBalance();
    // The progress display waits for the cards only; a slow balance does not hold it up.
    void screen.withProgress('加载中...', cards.reload());
  });

  return (
    <ListPage title="家庭卡" footer={<LinkCardButton />}>
      <View style={styles.wallet}>
        <Text style={styles.label}>
          当前余额：
          {balance.state === 'there' && (
            <>
              {'￥\u00a0'}
              <Text style={styles.balance}>{balance.value}</Text>
            </>
          )}
        </Text>
        {/* An unknown balance is no empty wallet. */}
        {balance.state === 'failed' && <ReloadButton onPress={() => void reloadBalance()} />}
        <UIButton
          title="充值"
          onPress={() => routerHelper.navigate('NursingRechargePage')}
          containerStyle={styles.topUp}
        />
      </View>
      <Loaded of={cards} none="暂未关联公交卡">
        {(linked) => linked.map((named, index) => <CardBlock key={index} {...named} />)}
      </Loaded>
    </ListPage>
  );
}

/**
 * The label takes the room that is left over, so the top-up button keeps its width at the end of
 * the row.
 */
const styles = StyleSheet.create({
  wallet: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(12),
    padding: s(16),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  label: { flex: 1, fontSize: s(16) },
  balance: { fontSize: s(26), fontWeight: 'bold' },
  topUp: { width: s(84), height: s(44) },
});
