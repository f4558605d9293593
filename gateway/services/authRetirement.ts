/*
 * Works out when somebody retires under a gradual rise of the retirement age, from a person type
 * and a month of birth, and answers with one text of three parts parted by commas: age, month and
 * delay.
 */
import dayjs from 'dayjs';

import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

/** By person type: the old age, the first year of birth that retires later, and by how much. */
const reforms: Record<string, { age: number; from: number; step: number; full: number }> = {
  1: { age: 60, from: 1965, step: 4, full: 36 },
  2: { age: 55, from: 1970, step: 4, full: 36 },
  3: { age: 50, from: 1975, step: 2, full: 60 },
};

function retirement({ data }: Call): string {
  const reform = reforms[String(data.type)];
  if (!reform) throw new Refusal('4001', '人员类型有误');
  if (!/^\d{4}-(0[1-9]|1[0-2])$/.test(String(data.year))) throw new Refusal('4001', '出生年月有误');
  const birth = dayjs(`${String(data.year)}-01`);
  const since = (birth.year() - reform.from) * 12 + birth.month();
  // Type 1 born 1966-08: since is 19, floor(19 / 4) + 1 gives 5 months, so 60 years and 5 months,
  // in 2027-01. Born 1964-12, since is -1 and the delay 0.
  const delay = Math.min(reform.full, Math.max(0, Math.floor(since / reform.step) + 1));
  const age = `${reform.age + Math.floor(delay / 12)}岁${delay % 12 ? `${delay % 12}个月` : ''}`;
  const month = birth.add(reform.age * 12 + delay, 'month').format('YYYY年MM月');
  return `${age},${month},${delay}个月`;
}

export const authRetirement: Service = { '/retire/v1/time': retirement };
