/*
 * Shows the rider's charm total and the gains behind it. The two come from different groups: the
 * total from the status of the ranking group, the gains from the light log of the tasks group.
 * load joins them into one object for the feed, so the page has either both or nothing. The rules
 * button waits for that data, because the dialog it opens is drawn with it and takes its text from
 * the group.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { rowsOf } from '@/api/answers';
import { userMisLightsLog } from '@/api/missions';
import type { Numeric } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { EmptyView } from '@/components/EmptyView';
import { Mark } from '@/components/Mark';
import { RulesHtmlModal } from '@/components/RulesHtmlModal';
import { Text } from '@/components/Text';
import { customDataOf } from '@/missions/groups';
import { loadGroup } from '@/missions/loadGroup';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Panel } from '../../kit/looks/Panel';
import { useCampaign } from '../../kit/useCampaign';
import { Accent } from '../../kit/looks/Accent';
import { HeaderButton } from '../parts/HeaderButton';
import { texts } from '../../kit/looks/texts';
import { themes } from '../themes';

import { CharmGroup, scoreOf } from './charm';

/**
 * Takes over the charm theme and replaces its title only. As a module constant it stays the same
 * object across renders.
 */
const theme = { ...themes.charm, title: '我的魅力值' };

/**
 * Asks for the log only after the ranking has come. If either is missing, the result counts as not
 * loaded.
 */
async function load() {
  const ranking = await loadGroup(CharmGroup.ranking);
  if (!ranking) return undefined;
  const log = await rowsOf(userMisLightsLog({ missionGroupCode: CharmGroup.tasks }));
  // An empty log is still truthy, so a rider without gains gets the page with its total and the
  // empty view.
  return log && { ...ranking, log };
}

export function MyCharmPage() {
  const feed = useCampaign({ load, ignoresReturns: true });
  const [showsRules, setShowsRules] = useState(false);
  return (
    <CampaignPage
      theme={theme}
      scene={imgs.womenDay.dbj}
      feed={feed}
      rightView={
        feed.data && <HeaderButton label="规则 >" name="规则" onPress={() => setShowsRules(true)} />
      }
    >
      {({ group, status, log }) => (
        <>
          <Panel>
            <Accent style={texts.total}>{scoreOf(status).litPoints}</Accent>
            {log.map((gain, at) => (
              <Gain key={at} {...gain} />
            ))}
            {log.length === 0 && <EmptyView small />}
          </Panel>
          <RulesHtmlModal
            shareVisible={showsRules}
            closeShare={() => setShowsRules(false)}
            text={group.groupRoleDesc}
            height={500}
          />
        </>
      )}
    </CampaignPage>
  );
}

/**
 * One row of the log, read out as a single element because the outer view is accessible. Title and
 * points come from the entry's custom data; without points only the plus sign is left.
 */
function Gain(gain: { customData?: string | null; finishTime?: string | null }) {
  const { title, litP } = customDataOf<{ title: string; litP: Numeric | null }>(gain);
  return (
    <View style={texts.row} accessible>
      <View style={texts.fill}>
        <Text style={texts.plain}>{title}</Text>
        <Text style={texts.note}>{formatTime(gain.finishTime, 'YYYY年MM月DD日 HH:mm:ss')}</Text>
      </View>
      <Accent style={texts.strong}>{`+${litP ?? ''}`}</Accent>
      <Mark source={imgs.womenDay.charm_icon} width={s(16)} />
    </View>
  );
}
