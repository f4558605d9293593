export const lineState = [
  {
    name: '换乘优化',
    color: '#50b13f',
    secondaryColor: '#f6fbf5',
    smallText: '换乘',
    text: '公交换乘优惠',
  },
  {
    name: '停运',
    color: '#c7000a',
    secondaryColor: '#f9e5e6',
    smallText: '停运',
    text: '临时停运',
  },
] as const;

export const [discount, outOfService] = lineState;

export type LineBadge = (typeof lineState)[number];

interface Line {
  /** Set when the line takes part in the transfer discount. */
  isDiscounts?: unknown;
  /** Set when the line is suspended. */
  isStop?: unknown;
}

/** The badge of a line. That it does not run matters more than what it costs. */
export function getLineState({ isDiscounts, isStop }: Line): LineBadge | null {
  if (isStop) return outOfService;
  return isDiscounts ? discount : null;
}
