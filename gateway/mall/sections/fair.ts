/*
 * Sells a surprise box for cash whose content is a chance in a lottery. Three seconds after the
 * payment the shop's catch-up calls `arrive`, which awards the chance to the rider and links it to
 * the order. The order then stays in `receiving` until the prize is collected.
 */
import { ledgerOf } from '../../missions/Ledger';
import { giftPrize, lotteryChance } from '../../missions/prizeKinds';
import { wholeAddress } from '../../wholeAddress';
import { pictures, WAY, type GoodsData, type SectionData } from '../GoodsData';
import { STATE } from '../Shop';

const chance = lotteryChance(106_300, [
  {
    ...giftPrize(106_301, '农交会特产礼包'),
    prizeNotes: '<p>请到农交会公交展台出示二维码领取</p>',
    prizeRoleDesc: '<p>领取地点：农交会1号馆公交展台</p><p>领取时间：展会期间每日 9:00–16:00</p>',
    customData: JSON.stringify({ bUrl: wholeAddress('/pages/fair/booking') }),
  },
]);

const box: GoodsData = {
  goodsId: 6301,
  goodsName: '农交会惊喜盲盒',
  categoryCode: 'box',
  pictures: pictures('gift-2'),
  way: WAY.code,
  variants: [{ price: 0.1, marketPrice: 29.9, stock: 500 }],
  delivery: {
    seconds: 3,
    arrive(order, { rider, riders }) {
      const won = ledgerOf(riders).award(rider, chance);
      // Set on this one award, so collecting it closes just the order it came from.
      won.onCollected = () => void (order.orderState = STATE.done);
      order.orderState = STATE.receiving;
      order.orderTrans = { transWay: WAY.code, transState: 22, transRelNo: `${won.userPrizeId}` };
    },
  },
};

export const fair: SectionData = { categoryFirst: '63', categories: [], goods: [box] };
