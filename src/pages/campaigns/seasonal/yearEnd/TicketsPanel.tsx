/*
 * Shows the tickets of the group as tiles, a bar that counts those obtained, and a pill for the
 * extra draw, and also holds the dialog that confirms an exchange. What a tile says and does is
 * worked out by `ticketOffer` from the user's status on each render, so nothing is stored here. A
 * press goes up to the page through `onExchange` or `onTake`; the page then checks the balance,
 * opens the dialog and talks to the server. The extra draw is the one action that starts here,
 * through `openDraw`.
 */
import { View } from 'react-native';

import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import { numberOf } from '@/api/numeric';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { RunStatus } from '@/missions/codes';
import { entryOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';

import { CampaignDialog, DialogText, DialogTitle } from '../../kit/dialogs/CampaignDialog';
import { missionsOf } from '../../kit/groupView';
import { Accent } from '../../kit/looks/Accent';
import { Grid } from '../../kit/looks/Grid';
import { Inset, Panel } from '../../kit/looks/Panel';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { LightUpProgressBar } from '../../kit/missions/LightUpProgressBar';
import { texts } from '../../kit/looks/texts';
import { openDraw } from '../parts/openDraw';
import { OfferTile } from '../parts/OfferTile';
import { themes } from '../themes';

import { obtainedCount, priceOf, ticketOffer, type TicketOffer } from './yearEnd';

interface Props extends GroupWithStatus {
  /**
   * Starts an exchange without paying: the page checks the balance first, then asks for
   * confirmation.
   */
  onExchange: (ticket: Mission) => void;
  /**
   * Takes the user's own record rather than the mission, because the request needs its
   * `userMissionId`.
   */
  onTake: (record: UserMissionStatus) => Promise<void>;
}

/** The commemorative tickets, and the extra draw that all of them together open. */
export function TicketsPanel({ group, status, onExchange, onTake }: Props) {
  const tickets = missionsOf(group);
  // The group's own status, not a ticket's. The extra draw pill appears from `notDone` upwards and
  // can be pressed at `toTake` alone, so it stays visible but disabled both before the set is
  // complete and after the draw.
  const drawState = numberOf(status.runStatus);
  const draw = () => {
    // The first ticket stands for the whole group here; `?? {}` lets the destructuring work when
    // the list is empty.
    const { missionId, missionGroupCode } = tickets[0] ?? {};
    // `?? undefined` turns a null id into undefined, so a single kind of absence is passed on.
    const userMissionId = entryOf(status, missionId)?.userMissionId ?? undefined;
    openDraw(status.prizeVoList?.[0], { missionId, missionGroupCode, userMissionId });
  };
  return (
    <Panel title="数字纪念票">
      <Grid perRow={2}>
        {tickets.map((ticket) => {
          const offer = ticketOffer(ticket, status);
          const entry = entryOf(status, ticket.missionId);
          // The test of `entry` is needed for the types, as `onTake` wants a record. A ticket with
          // no action would fall through to `onExchange`, and it is the `disabled` pill in
          // `Ticket` that stops this.
          const onPress = () =>
            offer.does === 'take' && entry ? onTake(entry) : onExchange(ticket);
          return <Ticket key={ticket.missionId} {...{ ticket, offer, onPress }} />;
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
  offer: TicketOffer;
  onPress: () => void | Promise<void>;
}

/**
 * The tag follows `isObtained` while the pill follows `label` and `does`, so a ticket can be
 * tagged as not obtained and still have a disabled pill. The pill's `name` joins label and prize
 * name, which tells apart pills with the same label.
 */
function Ticket({ ticket, offer: { isObtained, label, does }, onPress }: TicketProps) {
  const prize = ticket.missionPrizes?.[0];
  const state = isObtained
    ? { tag: { text: '已获取', colour: themes.yearEnd.accent } }
    : { tag: { text: '未获取', colour: colors.faintText }, ground: colors.background };
  return (
    <OfferTile picture={prize?.imgUrl} name={prize?.prizeName} {...state}>
      <Text style={texts.note}>{`消耗积分:${priceOf(ticket)}`}</Text>
      <CampaignPill
        label={label}
        name={`${label}${prize?.prizeName ?? ''}`}
        disabled={!does}
        onPress={onPress}
      />
    </OfferTile>
  );
}

interface ExchangeProps {
  price: number;
  onConfirm: () => Promise<void>;
  onClose: () => void;
}

/**
 * Confirming doesn't call `onClose`: the caller closes the dialog when the purchase has gone
 * through, so that a failed one leaves it open.
 */
export const ExchangeDialog = ({ price, onConfirm, onClose }: ExchangeProps) => (
  <CampaignDialog label="确认兑换" onClose={onClose} closeMark={false} closeButton={null}>
    <DialogTitle>确认兑换</DialogTitle>
    <DialogText>
      本次兑换需要消耗<Accent>{`${price}积分`}</Accent>
    </DialogText>
    <DialogText small>一旦兑换成功，概不退款</DialogText>
    <View style={texts.middleRow}>
      <CampaignPill label="取消" tone="outline" onPress={onClose} />
      <CampaignPill label="确认" onPress={onConfirm} />
    </View>
  </CampaignDialog>
);
