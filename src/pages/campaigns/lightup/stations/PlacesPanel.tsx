import { StyleSheet, View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { entryOf, settingsOf } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { isLit, missionsOf } from '../../kit/groupView';
import { Grid } from '../../kit/looks/Grid';
import { Panel } from '../../kit/looks/Panel';
import type { CampaignPillProps } from '../../kit/looks/CampaignPill';
import { CampaignLink } from '../../kit/looks/CampaignLink';
import { useTheme } from '../../kit/looks/Themed';
import { entryBadge, pillOf } from '../../kit/missions/badges';
import { MissionCard } from '../../kit/missions/MissionCard';

import type { PanelProps } from './PrizesPanel';

export const PlacesPanel = (props: PanelProps) => (
  <Panel title="点亮打卡点">
    <Grid perRow={props.campaign.cards.perRow}>
      {missionsOf(props.group).map((mission) => (
        <Place key={mission.missionId} {...props} mission={mission} />
      ))}
    </Grid>
  </Panel>
);

type PlaceProps = PanelProps & { mission: Mission };

function controlOf({
  campaign,
  actions,
  status,
  mission,
}: PlaceProps): CampaignPillProps | undefined {
  const name = mission.missionName ?? '';
  if (!isLit(status, mission.missionId)) {
    // An inactive one is not disabled: its tap tells why.
    const tone = actions.isActive(mission) ? 'filled' : 'grey';
    return { label: '点亮', name: `点亮${name}`, tone, onPress: () => actions.light(mission) };
  }
  // Where the top panel belongs to another group, a place's prize is taken from its card.
  const entry = campaign.prizeGroup ? entryOf(status, mission.missionId) : undefined;
  const badge = entryBadge(entry, campaign.cells.noneLeft);
  return entry && badge && pillOf(badge, () => actions.claim(entry), name);
}

function Place(props: PlaceProps) {
  const { campaign, actions, status, mission } = props;
  const { perRow, describesLit, showsDays, showsLines } = campaign.cards;
  const { actDay, busLine } = settingsOf<{ actDay: string; busLine: string[] }>(mission);
  const name = mission.missionName ?? '';
  const lit = isLit(status, mission.missionId);
  return (
    <MissionCard
      name={name}
      picture={campaign.pictureOf(mission, lit)}
      isLit={lit}
      isWide={perRow === 1}
      onPressLit={describesLit ? () => actions.describe(mission) : undefined}
      control={controlOf(props)}
    >
      {showsDays && !!actDay && (
        <View style={styles.row}>
          <Text style={[styles.note, styles.days]}>活动时间：{actDay}</Text>
          <CampaignLink
            label="查看详情 >"
            name={`查看详情 ${name}`}
            onPress={() => actions.showDetails(mission)}
          />
        </View>
      )}
      {showsLines && Array.isArray(busLine) && <Lines names={busLine} />}
    </MissionCard>
  );
}

function Lines({ names }: { names: string[] }) {
  const { accent, ground } = useTheme();
  return (
    <View style={[styles.row, styles.lines]} accessible>
      <Text style={styles.note}>推荐公交线路</Text>
      {names.map((name, at) => (
        <Text key={at} style={[styles.chip, { color: accent, backgroundColor: ground }]}>
          {name}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: s(6), paddingHorizontal: s(4) },
  lines: { flexWrap: 'wrap', paddingVertical: s(4) },
  note: { fontSize: s(12), color: colors.secondaryText },
  days: { flex: 1 },
  chip: {
    paddingHorizontal: s(8),
    paddingVertical: s(2),
    borderRadius: s(6),
    overflow: 'hidden',
    fontSize: s(12),
  },
});
