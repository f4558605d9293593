/*
 * Connects the points card to the server and to the overlays above it. A successful sign-in stores
 * its prizes, opens the prize modal and then lets the parent reload; closing that modal opens the
 * advert, and the advert's end, good or bad, closes everything. Which overlay is open lives in one
 * state value that these steps hand on.
 */
import { useCallback, useState } from 'react';

import { successOf } from '@/api/answers';
import { askPointsRules } from '@/api/askPointsRules';
import type { Prize } from '@/api/missionRecords';
import { getSignAdd } from '@/api/points';
import { routerHelper } from '@/app/navigation/routerHelper';
import { ModelAd } from '@/components/adverts/ModelAd';
import { withProgress } from '@/components/overlay/progress';
import { useLoad } from '@/components/loaded/useLoad';
import { RulesHtmlModal } from '@/components/RulesHtmlModal';
import { SignInPrizeModal } from '@/components/SignInPrizeModal';
import { AdvertisingSpaceID } from '@/utils/enums';

import type { Mine } from './Mine';
import { PointsCard } from './PointsCard';

interface Props {
  mine: Mine;
  isLoggedIn: boolean;
  /** The points have changed. */
  onSignedIn: () => Promise<void>;
}

/** The points card with what opens over it: the rules, the prizes of a sign-in, then an advert. */
export function PointsSection({ mine, isLoggedIn, onSignedIn }: Props) {
  // One value for three overlays, so two of them can't be open at once; undefined means none.
  const [shown, setShown] = useState<'rules' | 'prizes' | 'advert'>();
  // Stays filled after the modal has closed, until the next successful sign-in replaces it.
  const [prizes, setPrizes] = useState<Prize[]>([]);
  const close = () => setShown(undefined);
  /** Also called when something else has taken the advert's place. */
  const endAdvert = () => setShown((now) => (now === 'advert' ? undefined : now));

  // Builds a press handler; the login state it looks at is that of the render which built it.
  const openForRider = (open: () => void) => () =>
    isLoggedIn ? open() : routerHelper.navigate('LoginPage');

  const signIn = async () => {
    const answer = await withProgress('请稍后', successOf(getSignAdd({ missionId: '1' })));
    // Without a successful answer nothing opens and the parent isn't told to reload.
    if (!answer) return;
    // A success that names no rewards still opens the modal, with an empty list.
    setPrizes(answer.data?.signRewards ?? []);
    setShown('prizes');
    // Comes last, so the modal doesn't wait for the parent's reload.
    await onSignedIn();
  };

  // A guest sees 0, whereas a logged-in rider whose points haven't arrived passes undefined and
  // sees '--'. The prize modal stays mounted and is switched by its prop; the rules and the advert
  // are mounted only while shown.
  return (
    <>
      <PointsCard
        points={isLoggedIn ? mine.points : 0}
        maySignIn={mine.maySignIn}
        onPoints={openForRider(() => routerHelper.navigate('IntegralDetails'))}
        onRules={openForRider(() => setShown('rules'))}
        onSignIn={signIn}
      />
      {shown === 'rules' && <PointsRules known={mine.rules} onClose={close} />}
      <SignInPrizeModal
        modalVisible={shown === 'prizes'}
        closeFun={() => setShown('advert')}
        prizeId={prizes.map(({ prizeType }) => prizeType)}
        prizeNameList={prizes.map(({ prizeName }) => prizeName ?? '')}
      />
      {shown === 'advert' && (
        <ModelAd
          locationId={AdvertisingSpaceID.signModel}
          onSuccess={endAdvert}
          onError={endAdvert}
        />
      )}
    </>
  );
}

interface RulesProps {
  /** What the tab has loaded with everything else, if it came that far. */
  known?: string;
  onClose: () => void;
}

function PointsRules({ known, onClose }: RulesProps) {
  // Rules that are already known cost no request. `useCallback` keeps the loader the same function
  // between renders until `known` changes.
  const rules = useLoad(useCallback(async () => known ?? askPointsRules(), [known]));
  return <RulesHtmlModal shareVisible closeShare={onClose} text={rules} />;
}
