import type { Fact } from '@/components/Facts';
import { formatTime } from '@/utils/formatTime';

/** What the detail screen shows of one record. */
export interface Detail {
  title: string;
  icon: 'gongjiao' | 'ditie';
  /** With its unit. */
  amount?: string;
  /** Stands below the amount. */
  word?: string;
  isUnpaid?: boolean;
  facts: Fact[];
}

export const UNKNOWN = '未知';
export const CONSUMPTION = '消费详情';

type Value = string | number | null | undefined;

export const fact = (name: string, value: string | undefined): Fact => ({
  label: `${name} :`,
  value,
});

export const textFact = (name: string, text: Value) => fact(name, String(text || UNKNOWN));

export const timeFact = (name: string, time: Value) =>
  textFact(name, formatTime(time, 'YYYY-MM-DD HH:mm:ss'));

export const yuanFact = (name: string, amount: string | number) => fact(name, `${amount}元`);

export const orderFact = (name: string, orderNo: Value): Fact => ({
  ...textFact(name, orderNo),
  isSmall: true,
});

export const paidWord = (isPaid: boolean) => ({
  word: isPaid ? '已支付' : '未支付',
  isUnpaid: !isPaid,
});

/** For spreading: the facts that only some records have. */
export const onlyIf = (isShown: boolean, ...facts: Fact[]): Fact[] => (isShown ? facts : []);
