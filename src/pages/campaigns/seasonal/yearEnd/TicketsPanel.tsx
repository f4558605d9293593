import { StyleSheet } from 'react-native';

import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import { numberOf } from '@/api/numeric';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { RunStatus } from '@/missions/codes';
import { entryOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';
import { s } from '@/utils/scaleSize';

import { missionsOf } from '../../kit/groupView';
import { Grid } from '../../kit/looks/Grid';
import { Inset, Panel } from '../../kit/looks/Panel';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { LightUpProgressBar } from '../../kit/missions/LightUpProgressBar';
import { texts } from '../../kit/looks/texts';
import { openDraw } from '../parts/openDraw';
import { Tile } from '../parts/Tile';
import { themes } from '../themes';

import { obtainedCount, priceOf, ticketCard, type TicketCard } from './yearEnd';

interface Props extends GroupWithStatus {
  onExchange: (ticket: Mission) => void;
  onTake: (record: UserMissionStatus) => Promise<void>;
}

/** The commemorative tickets, and the extra draw that all of them together open. */
export function TicketsPanel({ group, status, onExchange, onTake }: Props) {
  const tickets = missionsOf(group);
  const drawState = numberOf(status.runStatus);
  const draw = () => {
    const { missionId, missionGroupCode } = tickets[0] ?? {};
    const userMissionId = entryOf(status, missionId)?.userMissionId ?? undefined;
    openDraw(status.prizeVoList?.[0], { missionId, missionGroupCode, userMissionId });
  };
  return (
    <Panel title="数字纪念票">
      <Grid perRow={2}>
        {tickets.map((ticket) => {
          const card = ticketCard(ticket, status);
          const entry = entryOf(status, ticket.missionId);
          const onPress = () =>
            card.does === 'take' && entry ? onTake(entry) : onExchange(ticket);
          return <Ticket key={ticket.missionId} ticket={ticket} card={card} onPress={onPress} />;
        })}
      </Grid>
      <Inset>
        <LightUpProgressBar
          title="收集进度"
          num={obtainedCount(status)}
          total={tickets.length}
          unit="张"
        />
        <Text style={texts.note}>集齐2025年所有数字纪念票可额外抽奖一次。</Text>
      </Inset>
      {drawState >= RunStatus.notDone && (
        <CampaignPill
          label="额外抽奖"
          size="large"
          disabled={drawState !== RunStatus.toTake}
          onPress={draw}
        />
      )}
    </Panel>
  );
}

interface TicketProps {
  ticket: Mission;
  card: TicketCard;
  onPress: () => void | Promise<void>;
}

function Ticket({ ticket, card: { isObtained, label, does }, onPress }: TicketProps) {
  const prize = ticket.missionPrizes?.[0];
  const ground = isObtained ? undefined : colors.background;
  return (
    <Tile picture={prize?.imgUrl} name={prize?.prizeName} ground={ground}>
      <Text style={[styles.tag, isObtained && styles.obtained]}>
        {isObtained ? '已获取' : '未获取'}
      </Text>
      <Text style={texts.note}>{`消耗积分:${priceOf(ticket)}`}</Text>
      <CampaignPill
        label={label}
        name={`${label}${prize?.prizeName ?? ''}`}
        disabled={!does}
        onPress={onPress}
      />
    </Tile>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: s(7),
    paddingVertical: s(2),
    borderTopLeftRadius: s(12),
    borderBottomRightRadius: s(10),
    overflow: 'hidden',
    fontSize: s(10),
    color: colors.surface,
    backgroundColor: colors.faintText,
  },
  obtained: { backgroundColor: themes.yearEnd.accent },
});
