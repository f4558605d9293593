/*
 * Builds prize data of one type each from an id and a few details. The fields set here decide what
 * happens when a prize is issued: points are credited, onTake is called, stock limits the copies,
 * and draws are what a chance can turn into.
 */
import { addTicket } from '../coupons/riderTickets';

import type { PrizeData } from './GroupData';
import { PRIZE } from './Ledger';

// Prizes as most groups give them. Their ids are unique over all groups.

export const pointsPrize = (prizeId: number, points: number): PrizeData => ({
  prizeId,
  prizeType: PRIZE.points,
  prizeName: `${points}积分`,
  imgUrl: '/images/things/coins.svg',
  points,
});

export const ticketPrize = (prizeId: number, prizeName: string): PrizeData => ({
  prizeId,
  prizeType: PRIZE.ticket,
  prizeName,
  imgUrl: '/images/things/ticket.svg',
  // Runs when the prize is issued, not when it is won, and names the ticket after the prize.
  onTake: (visit) => void addTicket(visit, { ticketTypeName: prizeName }),
});

/**
 * A stock of 0 makes a gift that is gone from the start, because issue already finds 0 >= 0.
 */
export const giftPrize = (prizeId: number, prizeName: string, stock = 100): PrizeData => ({
  prizeId,
  prizeType: PRIZE.gift,
  prizeName,
  imgUrl: '/images/things/gift.svg',
  prizeNotes: '请到公交服务中心出示二维码领取',
  prizeRoleDesc:
    '<p>领取地点：澈港公交服务中心一楼</p><p>领取时间：每日 9:00–17:00</p><p>请向工作人员出示二维码，每码限领一份。</p>',
  stock,
});

/**
 * drawChance hands the draws out in turn, not at random: with three of them, the fourth draw gives
 * the first again. The list needs at least one entry.
 */
export const lotteryChance = (prizeId: number, draws: PrizeData[]): PrizeData => ({
  prizeId,
  prizeType: PRIZE.chance,
  prizeName: '抽奖机会',
  imgUrl: '/images/things/wheel.svg',
  viewUrl: '/pages/lottery',
  draws,
});

/** Once taken, it is a card of the collection hall. */
export const picturePrize = (prizeId: number, prizeName: string, imgUrl: string): PrizeData => ({
  prizeId,
  prizeType: PRIZE.picture,
  prizeName,
  imgUrl,
});
