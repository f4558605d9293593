/*
 * Checks the details of each channel by flattening them into one line of text and comparing that
 * with the whole expected line. `read` joins title, amount, word and facts in the order of the
 * screen, so a fact that is missing, added or moved fails the test. A last table checks how
 * vehicle numbers are written.
 */
import { vehicleNumber } from '../rating/vehicleNumber';

import { busDetail } from './busDetail';
import {
  customBusDetail,
  districtDetail,
  lanheDetail,
  mergeTrip,
  metroDetail,
  qiyuanDetail,
} from './channelDetails';
import type { Detail } from './Detail';

/** The screen from top to bottom, without the facts that are unknown. */
const read = ({ title, amount, word, isUnpaid, facts }: Detail) =>
  [
    title,
    amount,
    word && `${word}${isUnpaid ? '!' : ''}`,
    ...facts.map(({ label, value = '' }) => value !== '未知' && label.replace(' :', '=') + value),
  ]
    .filter(Boolean)
    .join(' ');

/**
 * The base of the bus cases, each of which overrides a few fields. As a ride its net amount is
 * 1.80 - 0.50 = 1.30 and its discount 2.00 - 1.80 + 0.50 = 0.70. A `recordType` of 2 makes it a
 * refund, 3 a deduction.
 */
const ride = { recordType: 1, raId: 2, paId: 1.8, refundMoney: 0.5, isPay: 1, terminal: 9 };

/**
 * A trip as the metro's list has it: amounts in fen, and `time` where the detail has `date`.
 */
const trip = {
  id: 1,
  travelId: 'M1',
  station_1Name: '东门',
  station_2Name: '西门',
  time: '6月1日',
  state: 2,
  amountDue: 300,
  amountPay: 270,
  payMode: '支付宝',
};

// An exclamation mark after the word stands for unpaid. A fact whose value is 未知 is left out of
// the text, while one without a value stays with nothing after its equals sign, as 使用终端= does for
// a terminal that has no name. So the two ways of not knowing something are told apart here.
test.each([
  [
    busDetail({ ...ride, payMethod: 20 }),
    '消费详情 1.30元 已支付 使用终端=柳塘定制护学 行程金额=2.00元 实付金额=1.80元 联乘补退=0.50元 优惠=0.70元 支付方式=抖音支付',
  ],
  [
    busDetail({ ...ride, refundMoney: 0, payType: 6, payMethod: 18, isPay: 0, terminal: 13 }),
    '消费详情 1.80元 未支付! 使用终端= 行程金额=2.00元 实付金额=1.80元 支付方式=',
  ],
  [
    busDetail({ ...ride, recordType: 3, refundMoney: null }, { namesTerminal: false }),
    '补扣详情 1.80元 已支付 行程金额=2.00元 补扣金额=1.80元',
  ],
  [
    busDetail({ ...ride, recordType: 2, refundRidePaid: '1.1', refundMethod: 10, orderNo: 'N1' }),
    '退款详情 1.10元 使用终端=柳塘定制护学 退款金额=1.10元 退款方式=钱包 乘车订单号=N1',
  ],
  [busDetail({}), '补扣详情 使用终端='],
  [
    metroDetail({ amountDue: 300, amountPay: 270, state: 2, travelType: '2' }),
    '消费详情 3元 已完成 行程类型=已完成 行程金额=3元 实付金额=2.7元 优惠=0.3元',
  ],
  [
    metroDetail(mergeTrip(trip, {})),
    '消费详情 3元 已完成 起始站点=东门 终点=西门 日期=6月1日 行程金额=3元 实付金额=2.7元 优惠=0.3元 支付方式=支付宝',
  ],
  [
    metroDetail(mergeTrip(trip, { payMode: '', state: 8, date: '2026-06-01', orderId: 'N2' })),
    '消费详情 3元 已退款 起始站点=东门 终点=西门 日期=2026-06-01 行程金额=3元 实付金额=2.7元 优惠=0.3元 支付方式=支付宝 订单号=N2',
  ],
  [
    metroDetail({ state: 5, travelType: '0' }),
    '消费详情 0元 待支付! 行程金额=0元 实付金额=0元 优惠=0元',
  ],
  [
    customBusDetail({ orderState: 2, discountTotalMoney: '8.50', discountFare: 0, logo: 3 }),
    '消费详情 8.50元 未支付! 单人票原价=0元 订单状态=未付款 应付金额=8.5元 实付金额=0元',
  ],
  [
    customBusDetail({ orderState: 5, discountTotalMoney: 2, paid: 2 }),
    '消费详情 2元 已支付 单人票原价=0元 订单状态=已核销 应付金额=2元 实付金额=2元',
  ],
  [
    customBusDetail({ orderState: 9, price: 10, discountFare: 8, logo: 2 }),
    '消费详情 0元 单人票原价=10元 单人票优惠价=8元 订单状态=未知状态 应付金额=0元 实付金额=0元 优惠类型=公交地铁联程',
  ],
  [
    qiyuanDetail({ realAmount: '1.50', orderAmount: 2, payChannel: '01', payMode: '01' }),
    '消费详情 1.50 元 未支付! 线路名称=未知 路 消费类型=免密支付 行程金额=2元 实付金额=1.5元 支付方式=支付宝',
  ],
  [
    lanheDetail({ lineNo: '7', isPay: 1, paid: 2, raid: 1, refundMoney: 0.5 }),
    '消费详情 1 元 已支付 线路名称=7 路 消费类型=免密支付 行程金额=2元 实付金额=1元 退款金额=0.5元 支付方式=支付宝',
  ],
  [
    districtDetail({ recordState: '1', payMoney: 2, refundStatus: 1, amountRefund: 1 }),
    '消费详情 2.00元 已支付 行程金额=0.00元 实付金额=2.00元 支付方式=支付宝 退款金额=1.00元',
  ],
])('detail %#', (detail, text) => expect(read(detail)).toBe(text));

// Seven digits are split before the last four and lose their leading zeros; a shorter number or
// one with letters stays as it is, and null gives an empty text.
test.each([
  ['0030024', '3-0024'],
  ['1024', '1024'],
  ['AB1024', 'AB1024'],
  [null, ''],
])('vehicle %s reads "%s"', (busNo, text) => expect(vehicleNumber(busNo)).toBe(text));
