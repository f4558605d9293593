import { useState } from 'react';

import { successOf } from '@/api/endpoint';
import type { Prize } from '@/api/missionRecords';
import { getSignAddWalletPage } from '@/api/points';
import { ModelAd } from '@/components/adverts/ModelAd';
import { SignInPrizeModal } from '@/components/SignInPrizeModal';
import { prizeTiles } from '@/missions/takePrize';
import { AdvertisingSpaceID } from '@/utils/enums';

/** The daily sign-in, and the `dialogs` that follow it: its prizes, then an advert. */
export function useSignIn(reload: () => Promise<void>) {
  const [prizes, setPrizes] = useState<Prize[]>();
  const [hasAdvert, setHasAdvert] = useState(false);
  const endAdvert = () => setHasAdvert(false);

  /** Lasts until the card knows of it, so that its button is not tapped again. */
  const signIn = async (missionId: number | undefined) => {
    const answer = await successOf(getSignAddWalletPage({ missionId }));
    if (!answer) return;
    setPrizes(answer.data?.signRewards ?? []);
    await reload();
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
