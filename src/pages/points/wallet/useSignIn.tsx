import { useState } from 'react';

import { listIn, successOf } from '@/api/answers';
import type { Prize } from '@/api/missionRecords';
import { getSignAddWalletPage } from '@/api/points';
import { ModelAd } from '@/components/adverts/ModelAd';
import { SignInPrizeModal } from '@/components/SignInPrizeModal';
import { prizeTiles } from '@/missions/takePrize';
import { AdvertisingSpaceID } from '@/utils/enums';

import type { Wallet } from './Wallet';

/** The daily sign-in, and the `dialogs` that follow it: its prizes, then an advert. */
export function useSignIn({ reloadAll, loadSignIns }: Wallet) {
  const [prizes, setPrizes] = useState<Prize[]>();
  const [hasAdvert, setHasAdvert] = useState(false);
  const endAdvert = () => setHasAdvert(false);

  /** Lasts until the card knows of it, so that its button is not tapped again. */
  const signIn = async (missionId: number | undefined) => {
    const answer = await successOf(getSignAddWalletPage({ missionId }));
    // Without an answer the day may be signed all the same.
    if (!answer) return void (await loadSignIns());
    setPrizes(listIn(answer.data?.signRewards));
    await reloadAll();
  };

  const closePrizes = () => {
    setPrizes(undefined);
    setHasAdvert(true);
  };

  const dialogs = (
    <>
      <SignInPrizeModal modalVisible={!!prizes} closeFun={closePrizes} {...prizeTiles(prizes)} />
      {hasAdvert && (
        <ModelAd
          locationId={AdvertisingSpaceID.signModel}
          onSuccess={endAdvert}
          onError={endAdvert}
        />
      )}
    </>
  );
  return { signIn, dialogs };
}
