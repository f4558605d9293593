/*
 * Shows a round's dates, the progress towards the lottery and the one button that fits its stage.
 * Counts, dates and stage are all derived from the activity passed in, so a new activity redraws
 * everything together. Verifying is left to the owner, while the draw is opened from here.
 */
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { picturesOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { Panel } from '../../kit/looks/Panel';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { ThemedBar } from '../../kit/looks/ThemedBar';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';
import { openDraw } from '../parts/openDraw';
import { themes } from '../themes';

import { countsOf, stageOf, windowOf, type Activity } from './activities';

interface Props {
  activity?: Activity;
  onVerify: () => Promise<void>;
}

/** When the activity runs, how far the rider has come, and what can be done now. */
export function StatusPanel({ activity, onVerify }: Props) {
  // Without an activity the two blanks leave only the dash between them, and the status part is
  // left out.
  const days = activity ? windowOf(activity).map((day) => day.format('YYYY年MM月DD日')) : ['', ''];
  return (
    <Panel title="活动时间">
      <Text style={[texts.plain, texts.centred]}>{days.join('-')}</Text>
      {activity && <Status activity={activity} onVerify={onVerify} />}
    </Panel>
  );
}

/**
 * Required makes the activity certain here; the parent draws this only when it has one.
 */
function Status({ activity, onVerify }: Required<Props>) {
  const { mission, entry } = activity;
  const { signed, needed, hasProgress } = countsOf(activity);
  const stage = stageOf(activity);
  const ground = picturesOf(mission)[1];
  // Keyed by the does values of a stage. A stage without one, such as a round in progress, gets a
  // button with no handler, and an unknown stage gets no button at all, though the note below
  // stays.
  const taps = {
    verify: onVerify,
    // Every link to the prize is optional, so openDraw may be handed undefined for both the prize
    // and the group code.
    draw: () => openDraw(entry?.prizeVoList?.[0], { missionGroupCode: entry?.missionGroupCode }),
  };
  return (
    <>
      {hasProgress && <SignInProgressBar signed={signed} needed={needed} />}
      <View style={styles.block}>
        {!!ground && <RemoteImage source={{ uri: ground }} style={StyleSheet.absoluteFill} />}
        {stage && (
          <CampaignPill
            label={stage.button}
            size="large"
            tone={stage.isGrey ? 'grey' : 'filled'}
            onPress={stage.does && taps[stage.does]}
          />
        )}
        <Text style={texts.note}>{`活动连续签到${needed}天可参加抽奖`}</Text>
      </View>
    </>
  );
}

const EGG = { source: imgs.seriesActivities.egg, width: s(22) };

/**
 * With 3 of 7 days signed the text reads 43%. The check on needed avoids dividing by zero and
 * gives 0% instead.
 */
const SignInProgressBar = ({ signed, needed }: { signed: number; needed: number }) => (
  <View style={texts.row} accessible>
    <Accent style={texts.plain}>打卡进度</Accent>
    <ThemedBar done={signed} total={needed} track={themes.egg.ground} tip={EGG} />
    <Text style={texts.plain}>{`${needed > 0 ? Math.round((signed / needed) * 100) : 0}%`}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: s(10),
    padding: s(18),
    borderRadius: s(12),
    overflow: 'hidden',
    backgroundColor: themes.egg.pale,
  },
});
