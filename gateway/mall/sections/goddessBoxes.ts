/*
 * Sells a box of ride tickets that turns into a lottery chance once it is paid. With a delivery of
 * 0 seconds it is due at the payment itself and arrives when the shop next catches up. Unlike the
 * fair's box, the order is done on arrival, whether or not the chance has been used.
 */
import { addTicket } from '../../coupons/riderTickets';
import type { PrizeData } from '../../missions/GroupData';
import { ledgerOf } from '../../missions/Ledger';
import { lotteryChance, ticketPrize } from '../../missions/prizeKinds';
import { pictures, WAY, type GoodsData, type SectionData } from '../GoodsData';
import { STATE } from '../Shop';

/**
 * The id is 107400 plus the count, so the entries of 3 rides share 107403.
 */
const rides = (count: number): PrizeData => {
  const ticketTypeName = `乘车券*${count}`;
  return {
    ...ticketPrize(107_400 + count, ticketTypeName),
    // The range includes its first day, so 7 rides get days 0 to 6.
    onTake: (visit) =>
      void addTicket(visit, { ticketTypeName, allNum: count, days: [0, count - 1] }),
  };
};

/**
 * The overrides must follow the spread, or the chance's own name and picture would win.
 */
const unopened: PrizeData = {
  ...lotteryChance(107_400, [3, 3, 7, 3, 30].map(rides)),
  prizeName: '出行盲盒',
  imgUrl: undefined,
};

export const goddessBox: GoodsData = {
  goodsId: 7401,
  goodsName: '3.8元出行盲盒',
  categoryCode: 'box',
  pictures: pictures('gift'),
  way: WAY.code,
  variants: [{ price: 3.8, marketPrice: 6, stock: 300 }],
  delivery: {
    seconds: 0,
    arrive(order, { rider, riders }) {
      const { userPrizeId } = ledgerOf(riders).award(rider, unopened);
      order.orderState = STATE.done;
      if (order.orderTrans) order.orderTrans.transRelNo = String(userPrizeId);
    },
  },
};

export const goddessBoxes: SectionData = {
  categoryFirst: '74',
  categories: [],
  goods: [goddessBox],
};
