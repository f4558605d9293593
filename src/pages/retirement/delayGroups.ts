import type { PersonType } from './personTypes';

/** The birth months that share one retirement age. */
export interface DelayGroup {
  age: string;
  delay: string;
  rows: { birth: string; retirement: string }[];
}

/** `months`: since January of the year 0. */
const monthText = (months: number) =>
  `${Math.floor(months / 12)}年${String((months % 12) + 1).padStart(2, '0')}月`;

const ageText = (months: number) =>
  `${Math.floor(months / 12)}岁${months % 12 === 0 ? '' : `${months % 12}个月`}`;

/** The statute's table for one person type, from one month of delay up to the full one. */
export const delayGroups = ({ baseAge, firstYear, step, fullDelay }: PersonType): DelayGroup[] =>
  Array.from({ length: fullDelay }, (_, index) => {
    const delay = index + 1;
    const age = baseAge * 12 + delay;
    const rows = Array.from({ length: step }, (_, row) => {
      const birth = firstYear * 12 + index * step + row;
      return { birth: monthText(birth), retirement: monthText(birth + age) };
    });
    return { age: ageText(age), delay: `${delay}个月`, rows };
  });
