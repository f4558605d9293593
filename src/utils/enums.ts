/** Ids of the operator's applications. */
export const AppSystemId = {
  chengyiapp: '100001',
  cgbusappNew: '100002',
  巡游出租车乘客端: '100003',
  定制公交: '100004',
  公交租车: '100005',
  公交包车: '100006',
  cgbusminiprogram: '100008',
} as const;
