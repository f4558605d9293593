/*
 * Runs one landmark campaign from its description: it loads the groups through `useCampaign`,
 * hands them to the campaign's own `Prizes` and `Places`, and shows what their actions give. A tap
 * on a place goes through the campaign's rule, then the report, then into the one dialog slot.
 * Claims, takes and light-ups share `run`, so while one is under way the others do nothing.
 * Closing a dialog that tells of a result reloads the groups.
 */
import { StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { toastUtil } from '@/components/overlay/toast';
import { RulesHtmlModal } from '@/components/RulesHtmlModal';
import { ShareImageModal } from '@/components/ShareImageModal';
import { Text } from '@/components/Text';
import { isNoGroup } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { CampaignPage } from '../../kit/looks/CampaignPage';
import { CampaignLink } from '../../kit/looks/CampaignLink';
import { reportMission } from '../../kit/prizeActions';
import { useCampaign } from '../../kit/useCampaign';
import { useCampaignDialog } from '../../kit/useCampaignDialog';

import { claimFromCell, named, takeFromDialog } from './landmarkActions';
import type { LandmarkCampaign, NamedDialog } from './LandmarkCampaign';
import { landmarkPlan, type Landmarks } from './landmarkPlan';

/**
 * The rules and the share picture have no `name`, which is how the page below tells them from the
 * campaign's own dialogs. Closing them doesn't reload.
 */
type Dialog = NamedDialog | { kind: 'rules' } | { kind: 'share' };

/**
 * An empty list counts as none, too.
 */
const isNone = (groups: Landmarks) => groups.every(({ group }) => isNoGroup(group));

/** The page of the campaigns that are refreshed by hand: the landmarks, and the badges. */
export function LandmarkScreen({ campaign }: { campaign: LandmarkCampaign }) {
  const { theme, scene, groupCodes, reach, rule, Prizes, Places, Dialogs } = campaign;
  // A plan is made on each render, but only the first is used. Another `campaign` therefore needs
  // a newly mounted screen.
  const feed = useCampaign(landmarkPlan(groupCodes, reach));
  const { shown, open, close, run } = useCampaignDialog<Dialog>(feed.reload);
  const { justDone } = feed;
  const groups = feed.data && !isNone(feed.data) ? feed.data : [];
  // The first group holds the prizes and the last one the places. With a single group both are
  // that one, and with none both are undefined and the content stays away.
  const [prizes, places] = [groups[0], groups.at(-1)];

  // Decides both how a place's button looks and what a tap does, so the two can't disagree within
  // a render.
  const lightUpOf = (mission: Mission) => places && rule(mission, places.status, feed.found);
  async function light(mission: Mission): Promise<void> {
    const lightUp = lightUpOf(mission);
    // Tests the light-up itself, not its proof: an empty object is a valid light-up without a
    // `finishLocation`.
    if (!lightUp) return toastUtil.fail('暂不满足点亮条件');
    // The report's dialog doesn't know the place's name, and without one the page would not show
    // it.
    await run(async () =>
      named(await reportMission(justDone, mission, lightUp.finishLocation), mission),
    );
  }

  const tools = (
    <View style={styles.tools}>
      <Tool label="刷新" icon={imgs.newYear.refresh_icon} onPress={feed.retry} />
      <Tool label="分享" icon={imgs.TicketGet.share} onPress={() => open({ kind: 'share' })} />
    </View>
  );
  // A claim looks its mission up in the prize group, while a take works with the status of the
  // places. The reload is passed along because a take may need fresh entries before it can ask for
  // a code.
  return (
    <CampaignPage theme={theme} scene={scene} feed={feed} isNone={isNone} rightView={tools}>
      {prizes && places && (
        <>
          <Prizes
            {...prizes}
            onClaim={(entry) => run(() => claimFromCell(justDone, prizes.group, entry))}
          />
          <Places {...places} mayLight={(mission) => !!lightUpOf(mission)} onLight={light} />
          <CampaignLink
            label={`${places.group.groupPrizeDesc || '活动规则'} ＞`}
            onPress={() => open({ kind: 'rules' })}
          />
        </>
      )}
      {shown?.kind === 'rules' && (
        <RulesHtmlModal shareVisible closeShare={close} text={places?.group.groupRoleDesc} />
      )}
      {shown?.kind === 'share' && <ShareImageModal shareVisible closeShare={close} />}
      {shown && 'name' in shown && (
        <Dialogs
          dialog={shown}
          onTake={(mission) =>
            run(() => takeFromDialog(justDone, mission, places?.status ?? {}, feed.reload))
          }
          onClose={close}
        />
      )}
    </CampaignPage>
  );
}

/**
 * Awaits the action and drops its value, so the button gets a promise that lasts as long as the
 * action does.
 */
const Tool = ({
  label,
  icon,
  onPress,
}: {
  label: string;
  icon: number;
  onPress: () => unknown;
}) => (
  <Button label={label} onPress={async () => void (await onPress())} style={styles.tool}>
    <View style={styles.face}>
      <Mark source={icon} width={s(15)} />
      <Text style={styles.label}>{label}</Text>
    </View>
  </Button>
);

/**
 * The button is 50 high around a face of 32, so it can be tapped above and below what is drawn.
 * The radius of 16 is half the face's height and rounds its ends fully.
 */
const styles = StyleSheet.create({
  tools: { flexDirection: 'row', gap: s(8), paddingRight: s(12) },
  tool: { minHeight: s(50), justifyContent: 'center' },
  face: {
    minHeight: s(32),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(3),
    paddingHorizontal: s(10),
    borderRadius: s(16),
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  label: { fontSize: s(13) },
});
