/*
 * Shows any station campaign through one screen, StationsScreen, which takes its look, its groups
 * and its rules from a campaign constant. The feed made from stationPlan delivers the loaded
 * groups as data and the survey's findings as found. Column turns both into the current standing,
 * and from that come the actions and dialogs that its panels share. The exports at the end bind
 * one campaign each, so that the route table gets components without props.
 */
import { useScreenLife } from '@/app/useScreenLife';
import { isNoGroup, settingsOf } from '@/missions/groups';
import type { JustDone } from '@/missions/JustDone';
import { useLatest } from '@/utils/latest';

import { InvitationPanel } from '../../kit/invitations/InvitationPanel';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { CampaignLink } from '../../kit/looks/CampaignLink';
import { useCampaign } from '../../kit/useCampaign';
import { useCampaignDialog, type CampaignDialogs } from '../../kit/useCampaignDialog';

import { PlacesPanel } from './PlacesPanel';
import { PrizeGroupPanel, PrizesPanel } from './PrizesPanel';
import { stationActions, type StationDialog } from './stationActions';
import {
  begonia,
  clockIn520,
  clockRazode,
  dragonBoat,
  eightBridge,
  labour,
  razodeCar,
  type StationCampaign,
} from './stationCampaigns';
import { StationDialogs } from './StationDialogs';
import { standing, stationPlan, type Findings, type StationGroups } from './stationPlan';

/**
 * Dialog kinds handed to useCampaignDialog together with the feed's reload. The "rules" kind,
 * which Column opens, is not among them.
 */
const RELOADING = ['litUp', 'reward', 'code', 'invite'];

/** The page of every campaign whose places each carry a prize. */
function StationsScreen({ campaign }: { campaign: StationCampaign }) {
  // The feed's data holds the places and perhaps a second group. The page passes as empty only if
  // isNoGroup holds for both, with {} standing in for a second group that did not come.
  const feed = useCampaign(stationPlan(campaign));
  const dialogs = useCampaignDialog<StationDialog>(feed.reload, RELOADING);
  const { data, found, justDone } = feed;
  // Runs before the first load too, so settingsOf is called with undefined here and title may be
  // missing.
  const { title } = settingsOf<{ title: string }>(data?.places.group);
  return (
    <CampaignPage
      theme={campaign.theme}
      scene={campaign.scene}
      subtitle={campaign.hasSubtitle ? title : undefined}
      feed={feed}
      isNone={({ places, second }) => [places.group, second?.group ?? {}].every(isNoGroup)}
    >
      {(stations) => <Column {...{ campaign, found, dialogs, justDone }} data={stations} />}
    </CampaignPage>
  );
}

interface ColumnProps {
  campaign: StationCampaign;
  data: StationGroups;
  found?: Findings;
  dialogs: CampaignDialogs<StationDialog>;
  justDone: JustDone;
}

/**
 * Draws the panels for loaded data. The prize group has its own panel only if the campaign names
 * one and it was loaded; otherwise the prizes are drawn from the places.
 */
function Column({ campaign, data, found, dialogs, justDone }: ColumnProps) {
  const screen = useScreenLife();
  const searches = useLatest();
  // Starts a search and returns its check. The check asks anew at each call whether the search is
  // still current and this screen is on top, so a slow answer has to call it on arrival, not
  // before.
  function beginSearch() {
    const isCurrent = searches.begin();
    return () => isCurrent() && screen.isOnTop();
  }

  // Worked out at each render, so reloaded statuses count at once, without waiting for the next
  // survey. Actions and dialogs get the same result and cannot disagree about what is open.
  const now = standing(campaign, data, found);
  const actions = stationActions(campaign, now, dialogs, justDone, beginSearch);
  const { places, second, summary } = data;
  const { invitations, prizeGroup, rulesLink } = campaign;
  const shared = { campaign, actions };
  return (
    <>
      {prizeGroup && second ? (
        <PrizeGroupPanel {...shared} {...second} />
      ) : (
        <PrizesPanel {...shared} {...places} />
      )}
      <PlacesPanel {...shared} {...places} />
      {invitations && second && (
        <InvitationPanel
          groupCode={invitations.groupCode}
          invitations={second}
          summary={summary}
          onClaim={actions.claim}
          onCollect={actions.collect}
          onDraw={actions.draw}
          onInvite={() => actions.invite(invitations.groupCode)}
        />
      )}
      <CampaignLink label={rulesLink} onPress={() => dialogs.open({ kind: 'rules' })} />
      <StationDialogs {...shared} {...now} dialogs={dialogs} />
    </>
  );
}

export const EightBridge = () => <StationsScreen campaign={eightBridge} />;
export const BegoniaPage = () => <StationsScreen campaign={begonia} />;
export const LabourPage = () => <StationsScreen campaign={labour} />;
export const ClockIn520Page = () => <StationsScreen campaign={clockIn520} />;
export const DragonBoatPage = () => <StationsScreen campaign={dragonBoat} />;
export const RazodeCarPage = () => <StationsScreen campaign={razodeCar} />;
export const ClockRazodePage = () => <StationsScreen campaign={clockRazode} />;
