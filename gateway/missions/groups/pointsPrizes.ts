/*
 * Builds a points lottery and one mission for each prize in won, then gives the phone's owner a
 * completed record for each of those prize missions. The index in won ties this together:
 * missionIdOf turns it into the mission id, and start uses it again for the date and the wanted
 * status.
 */
import { completeMission } from '../engine';
import type { GroupData, MissionData, PrizeData } from '../GroupData';
import { PRIZE, RUN } from '../Ledger';
import { giftPrize, lotteryChance, pointsPrize, ticketPrize } from '../prizeKinds';
import { takePrizes } from '../prizes';

const DAY_MS = 86_400_000;

/** What the phone's owner has won, the newest first, and how far each prize has come. */
const won: [PrizeData, runStatus: number][] = [
  [pointsPrize(3301, 50), RUN.toTake],
  [lotteryChance(3302, [giftPrize(3311, '公交模型'), pointsPrize(3312, 10)]), RUN.toTake],
  [giftPrize(3303, '新春福袋', 10), RUN.toPickUp],
  [ticketPrize(3304, '公交体验券'), RUN.toTake],
  [ticketPrize(3305, '两元车票'), RUN.taken],
  [giftPrize(3306, '纪念徽章', 0), RUN.noneLeft],
  [
    {
      prizeId: 3307,
      prizeType: PRIZE.nothing,
      prizeName: '谢谢参与',
      imgUrl: '/images/things/wheel.svg',
    },
    RUN.taken,
  ],
];

const lottery: MissionData = {
  missionId: 3300,
  missionName: '积分抽奖',
  repeat: 'free',
  cost: 500,
  prizes: [lotteryChance(3300, [ticketPrize(3313, '公交体验券')])],
};

/**
 * The first entry of won gets 3301, next to the lottery's own 3300.
 */
const missionIdOf = (at: number) => 3301 + at;

export const pointsPrizes: GroupData = {
  groupCode: 33,
  groupName: '积分奖品',
  listsWonOnly: true,
  onHomeList: true,
  missions: [
    lottery,
    ...won.map(([prize], at) => ({ missionId: missionIdOf(at), prizes: [prize] })),
  ],

  start({ rider, riders, now }) {
    if (rider !== riders.owner) return;
    won.forEach(([, runStatus], at) => {
      // Backdates each record by its place in the list: index 0 is one day old, index 6 is seven
      // days old.
      const then = { rider, riders, now: now - (at + 1) * DAY_MS };
      const record = completeMission(pointsPrizes, missionIdOf(at), then)!;
      // A gift awaiting pick-up has to be really issued, because the counter hands over only won
      // prizes with isIssued set. For the others it is enough to write the status.
      if (runStatus === RUN.toPickUp) takePrizes(record, then);
      else record.runStatus = runStatus;
    });
  },
};
