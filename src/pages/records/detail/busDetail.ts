/*
 * Turns one bus record into the `Detail` that the screen draws. `recordKind` decides which money
 * facts apply, and `busDetail` sets these between the facts of the ride and its order number.
 * Every field may be missing, so absent values have to end as an unknown fact, a zero or no line
 * at all.
 */
import { sameCode } from '@/api/numeric';
import type { RideRecord } from '@/api/rideRecords';
import type { Fact } from '@/components/Facts';
import { payMethodobj } from '@/utils/enums';
import { accAdd, accSub } from '@/utils/money';

import { netAmount, plainNumber, twoDecimals } from '../shared/amounts';
import { recordKind } from '../shared/recordKind';
import { terminalList } from '../shared/terminalList';

import {
  CONSUMPTION,
  fact,
  onlyIf,
  orderFact,
  paidWord,
  textFact,
  timeFact,
  UNKNOWN,
  yuanFact,
  type Detail,
} from './Detail';

type BusRecord = Partial<RideRecord>;

/**
 * Compared with `payType`. A ride paid this way shows no discount line, even where fare and
 * payment differ.
 */
const TICKET = 6;
const titles = { ride: CONSUMPTION, refund: '退款详情', deduction: '补扣详情' };

/**
 * A code that is missing, zero or not a number reads as unknown. A number that `payMethodobj`
 * lacks gives a fact without a value instead, as 18 does in the tests.
 */
const methodFact = (name: string, code: RideRecord['payMethod']) =>
  fact(name, Number(code) ? payMethodobj[String(code)] : UNKNOWN);

function chargeFacts(record: BusRecord, isRide: boolean): Fact[] {
  const fare = plainNumber(record.raId);
  const paid = plainNumber(record.paId);
  const givenBack = plainNumber(record.refundMoney);
  // What was given back counts as discount too: a fare of 2 with 1.8 paid and 0.5 returned gives 2
  // - 1.8 + 0.5 = 0.7.
  const discount = accAdd(accSub(fare, paid), givenBack);
  return [
    yuanFact('行程金额', twoDecimals(fare)),
    yuanFact(isRide ? '实付金额' : '补扣金额', twoDecimals(paid)),
    ...onlyIf(givenBack !== 0, yuanFact('联乘补退', twoDecimals(givenBack))),
    ...onlyIf(isRide && !sameCode(record.payType, TICKET), yuanFact('优惠', twoDecimals(discount))),
    textFact('支付时间', record.payTime),
    methodFact('支付方式', record.payMethod),
  ];
}

const refundFacts = (record: BusRecord): Fact[] => [
  yuanFact('退款金额', twoDecimals(record.refundRidePaid)),
  textFact('退款时间', record.refundTime),
  methodFact('退款方式', record.refundMethod),
  orderFact('退款订单号', record.refundridNo),
];

/** What differs between the kinds of record. */
function moneyOf(record: BusRecord): Omit<Detail, 'title' | 'icon'> {
  const kind = recordKind(record);
  // Without a kind there is neither amount nor word, so the record is called neither paid nor
  // unpaid.
  if (!kind) return { facts: [] };
  if (kind === 'refund')
    return { amount: `${twoDecimals(record.refundRidePaid)}元`, facts: refundFacts(record) };
  return {
    amount: `${netAmount(record)}元`,
    ...paidWord(sameCode(record.isPay, 1)),
    facts: chargeFacts(record, kind === 'ride'),
  };
}

/** A bus ride, its refund or its later deduction. Partner cities name no terminal. */
export function busDetail(record: BusRecord, { namesTerminal = true } = {}): Detail {
  const money = moneyOf(record);
  // The spread has to come first: the `facts` below replace those of `money` and take them in at
  // their place.
  return {
    ...money,
    title: titles[recordKind(record) ?? 'deduction'],
    icon: 'gongjiao',
    facts: [
      textFact('线路名称', record.lneName),
      timeFact('乘车时间', record.ridingTime),
      ...onlyIf(namesTerminal, fact('使用终端', terminalList[String(record.terminal)])),
      ...money.facts,
      orderFact('乘车订单号', record.orderNo),
    ],
  };
}
