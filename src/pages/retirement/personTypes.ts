export interface PersonType {
  /** As the server knows it. */
  code: '1' | '2' | '3';
  label: string;
  /** Over its table, where it wraps at the blank. */
  tabLabel: string;
  /** Years, before the reform. */
  baseAge: number;
  /** Those born from January of this year on retire later. */
  firstYear: number;
  /** So many birth months share each month of delay. */
  step: number;
  /** Months. */
  fullDelay: number;
}

export const personTypes: readonly PersonType[] = [
  {
    code: '1',
    label: '男职工',
    tabLabel: '男职工',
    baseAge: 60,
    firstYear: 1965,
    step: 4,
    fullDelay: 36,
  },
  {
    code: '2',
    label: '原法定退休年龄55周岁女职工',
    tabLabel: '原法定退休年龄 55周岁女职工',
    baseAge: 55,
    firstYear: 1970,
    step: 4,
    fullDelay: 36,
  },
  {
    code: '3',
    label: '原法定退休年龄50周岁女职工',
    tabLabel: '原法定退休年龄 50周岁女职工',
    baseAge: 50,
    firstYear: 1975,
    step: 2,
    fullDelay: 60,
  },
];
