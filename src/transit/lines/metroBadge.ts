export interface MetroBadge {
  name: string;
  bgColor: string;
  color: string;
}

/** The metro lines of the city in their colours. */
export const metroLines: MetroBadge[] = [
  { name: '1号线', bgColor: '#b12721', color: '#FFF' },
  { name: '2号线', bgColor: '#dcdd2a', color: '#FFF' },
  { name: '3号线', bgColor: '#0094ba', color: '#FFF' },
  { name: '4号线', bgColor: '#277a47', color: '#FFF' },
  { name: '5号线', bgColor: '#d76618', color: '#FFF' },
  { name: '6号线', bgColor: '#9e3f79', color: '#FFF' },
  { name: '9号线', bgColor: '#00468e', color: '#FFF' },
  { name: '10号线', bgColor: '#c4d702', color: '#FFF' },
];

/** The badge of a metro line, named as in "地铁1号线". */
export function metroBadge(lineNum: string): MetroBadge {
  const name = lineNum.replace('地铁', '');
  return metroLines.find((line) => line.name === name) ?? { name, bgColor: '#fff', color: '#333' };
}
