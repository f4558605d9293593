import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { homeCardUnBind, queryHomeCardDataDetail } from '@/api/card';
import { successOf } from '@/api/endpoint';
import type { FamilyCard, FamilyCardDetail } from '@/api/familyCard';
import { sameCode } from '@/api/numeric';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { Facts } from '@/components/Facts';
import { ListPage } from '@/components/ListPage';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { useScreenDialog } from '@/components/overlay/useScreenDialog';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { Decrypt } from '@/utils/ciphers';
import { pause } from '@/utils/pause';
import { s } from '@/utils/scaleSize';
import { useLoaded } from '@/utils/useLoaded';

import type { CardsRoutes } from '../../routes';
import { useLeaveLater } from '../../useLeaveLater';
import { keyOf, kindOf } from '../cardKind';

import { CardFace } from './CardFace';
import { cardFacts, type Holder } from './cardFacts';
import { openRides } from './openRides';

const LINKED = 1;
const LEAVE_MS = 2000;

/** Deciphering is slow on phones: the screen shows first. */
async function readHolder({ name, idCardAll }: FamilyCard): Promise<Holder> {
  await pause(0);
  return { name: Decrypt(name ?? '') ?? '', idCard: Decrypt(idCardAll ?? '') ?? '' };
}

const loadDetail = async (card: FamilyCard) =>
  (await withProgress('加载中...', successOf(queryHomeCardDataDetail(keyOf(card)))))?.data;

function useCard(card: FamilyCard | undefined) {
  const [holder, read] = useLoaded(
    useCallback(async () => card && readHolder(card), [card]),
    { name: '', idCard: '' },
  );
  const [detail, load] = useLoaded<FamilyCardDetail | null>(
    useCallback(async () => card && loadDetail(card), [card]),
    null,
  );
  useEffect(load, [load]);
  useEffect(read, [read]);
  return { holder, detail };
}

/** One linked card, which the rider may unlink. */
export function NursingCardDetailPage({
  route,
}: ScreenProps<CardsRoutes['NursingCardDetailPage']>) {
  const card = route.params?.item ?? undefined;
  const kind = kindOf(card?.homeType);
  const { holder, detail } = useCard(card);
  const [isUnlinked, setUnlinked] = useState(false);
  const ask = useScreenDialog();
  const leaveLater = useLeaveLater();

  const unlink = async () => {
    if (!card || !(await withProgress('解绑中...', successOf(homeCardUnBind(keyOf(card)))))) return;
    setUnlinked(true);
    toastUtil.message(kind === 'elderly' ? '解绑成功' : '解绑申请成功');
    await leaveLater(LEAVE_MS);
  };
  const confirm = () =>
    ask({
      title: '提示',
      content: '您确定要取消绑定么？',
      buttons: [{ text: '再等等' }, { text: '取消绑定', primary: true, onPress: unlink }],
      dismissible: true,
    });

  const unlinkButton = sameCode(detail?.homeCard?.status, LINKED) && !isUnlinked && (
    <Button label="取消绑定" onPress={confirm} style={styles.unlink} textStyle={styles.red} />
  );
  return (
    <ListPage
      title="家庭卡"
      rightView={unlinkButton}
      footer={<UIButton title="查看行程" onPress={() => openRides(card)} />}
    >
      {!card && <EmptyView />}
      {card && kind && (
        <>
          <CardFace card={card} name={holder.name} />
          <Facts card facts={cardFacts(card, holder, detail)} />
        </>
      )}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  unlink: { minHeight: s(50), justifyContent: 'center', paddingHorizontal: s(16) },
  red: { fontSize: s(15), color: colors.primary },
});
