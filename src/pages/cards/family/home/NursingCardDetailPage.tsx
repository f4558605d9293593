/*
 * Shows one linked card, handed over in the route's params, and lets the rider unlink it. The card
 * itself is drawn at once, while the deciphered holder and the server's detail arrive separately
 * and fill in their rows. Unlinking asks first and then sends the request. Only a change known to
 * be made hides the button, tells the rider and leaves the page after a delay. Without a card the
 * page is empty.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { changeOf, successOf } from '@/api/answers';
import { homeCardUnBind, queryHomeCardDataDetail } from '@/api/card';
import type { FamilyCard } from '@/api/familyCard';
import { sameCode } from '@/api/numeric';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';
import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { Facts } from '@/components/Facts';
import { ListPage } from '@/components/ListPage';
import { Loaded } from '@/components/loaded/Loaded';
import { useExtra } from '@/components/loaded/useExtra';
import { useLoad } from '@/components/loaded/useLoad';
import { toastUtil } from '@/components/overlay/toast';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { Decrypt } from '@/utils/ciphers';
import { pause } from '@/utils/pause';
import { s } from '@/utils/scaleSize';

import type { CardsRoutes } from '../../routes';
import { keyOf, kindOf } from '../familyCardKind';

import { CardFace } from './CardFace';
import { cardFacts, type Holder } from './cardFacts';
import { openRides } from './openRides';

const LINKED = 1;
const LEAVE_MS = 2000;

/** Deciphering is slow on phones: the screen shows first. */
async function readHolder({ name, idCardAll }: FamilyCard): Promise<Holder> {
  // Decrypt runs synchronously, so the thread is handed back once before the two calls. A missing
  // field becomes an empty string.
  await pause(0);
  return { name: Decrypt(name ?? '') ?? '', idCard: Decrypt(idCardAll ?? '') ?? '' };
}

/** What the home screen knows of the card is on view at once; the server's detail comes later. */
function useCard(card: FamilyCard | undefined) {
  const [holder] = useExtra(
    useCallback(async () => card && readHolder(card), [card]),
    { name: '', idCard: '' },
  );
  // Like the holder's loader, this one changes only with the card. Written without useCallback, it
  // would be a new function on every render.
  const detail = useLoad(
    useCallback(
      async () => card && (await successOf(queryHomeCardDataDetail(keyOf(card))))?.data,
      [card],
    ),
  );
  return { holder, detail };
}

/** One linked card, which the rider may unlink. */
export function NursingCardDetailPage({
  route,
}: ScreenProps<CardsRoutes['NursingCardDetailPage']>) {
  const card = route.params?.item ?? undefined;
  const kind = kindOf(card?.homeType);
  const { holder, detail } = useCard(card);
  // Null while the detail is on its way and also when loading has failed. The rows that need it
  // then stay empty.
  const known = detail.now.state === 'there' ? detail.now.value : null;
  const [isUnlinked, setUnlinked] = useState(false);
  const screen = useScreenLife();

  const unlink = async () => {
    if (!card) return;
    // Only the state made leads on to the message and the way out. After unclear, the reloaded
    // status decides whether the button stays.
    const { state } = await screen.withProgress('解绑中...', changeOf(homeCardUnBind(keyOf(card))));
    // It may have been unlinked all the same.
    if (state === 'unclear') void detail.reload();
    if (state !== 'made') return;
    // The loaded detail still says linked during the two seconds before the page closes. Without
    // this flag the button would stay and a second request could be sent.
    setUnlinked(true);
    // For a card that is not elderly, the message speaks of a request handed in, not of a finished
    // unlinking.
    toastUtil.done(kind === 'elderly' ? '解绑成功' : '解绑申请成功');
    await screen.goBackAfter(LEAVE_MS);
  };
  const confirm = () =>
    void screen.ask({
      title: '提示',
      content: '您确定要取消绑定么？',
      buttons: [{ text: '再等等' }, { text: '取消绑定', primary: true, onPress: unlink }],
      dismissible: true,
    });

  // The server's detail has to say that the card is linked; the card from the route is not enough.
  const unlinkButton = sameCode(known?.homeCard?.status, LINKED) && !isUnlinked && (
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
          <Facts card facts={cardFacts(card, holder, known)} />
          {/* Says why some of them are missing. */}
          <Loaded of={detail} small>
            {() => null}
          </Loaded>
        </>
      )}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  unlink: { minHeight: s(50), justifyContent: 'center', paddingHorizontal: s(16) },
  red: { fontSize: s(15), color: colors.primary },
});
