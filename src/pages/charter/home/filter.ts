/*
 * Defines the filter's choices, applies the duration and distance to packages, and words the
 * filter as tags. The price limit is only carried and shown here. No filter differs from the
 * widest one: without a filter every package passes, while the widest drops those titled `ANY`.
 */
import type { CharterPackage } from '@/api/charterRecords';
import { sameCode } from '@/api/numeric';

export const ANY = '不 限';
export const HIGHEST_PRICE = 800;

/** A choice, and the class of packages that it stands for. */
export interface ClassChoice {
  label: string;
  /**
   * Missing means no restriction. 0 is a real class, so compare with undefined instead of testing
   * for truth.
   */
  code?: number;
}

const any: ClassChoice = { label: ANY };
export const durations = [any, { label: '6小时以内', code: 0 }, { label: '6小时以上', code: 1 }];
export const distances = [any, { label: '80公里以内', code: 0 }, { label: '80公里以上', code: 1 }];

/** Once confirmed, the highest price is a limit like any other. */
export interface Filter {
  priceLimit: number;
  duration: ClassChoice;
  distance: ClassChoice;
}

/** Where the sheet's controls start. */
export const widestFilter: Filter = { priceLimit: HIGHEST_PRICE, duration: any, distance: any };

export function shownPackages(packages: CharterPackage[], filter?: Filter): CharterPackage[] {
  if (!filter) return packages;
  const { duration, distance } = filter;
  if (duration.code === undefined && distance.code === undefined)
    return packages.filter(({ title }) => title !== ANY);
  // An unrestricted side lets every package through; otherwise the package's own code has to
  // match, be it 1 or '1'.
  const fits = ({ code }: ClassChoice, own: CharterPackage['shichang']) =>
    code === undefined || sameCode(own, code);
  return packages.filter((one) => fits(duration, one.shichang) && fits(distance, one.licheng));
}

export interface FilterTag {
  text: string;
  /** Shortened texts look alike: this says the whole choice. */
  spoken: string;
  isSet: boolean;
}

const unset = (text: string): FilterTag => ({ text, spoken: text, isSet: false });

function tag(name: string, choice = ANY): FilterTag {
  if (choice === ANY) return unset(name);
  // '6小时以上' has five characters and becomes '6小时以...', while '￥800' has four and stays whole.
  const text = choice.length > 4 ? `${choice.slice(0, 4)}...` : choice;
  return { text, spoken: `${name}，${choice}`, isSet: true };
}

/**
 * Without a filter each choice is undefined, falls back to `ANY` and leaves the bare name.
 */
export const filterTags = (filter?: Filter): FilterTag[] => [
  unset('筛 选'),
  tag('价 格', filter && `￥${filter.priceLimit}`),
  tag('用车时长', filter?.duration.label),
  tag('行驶里程', filter?.distance.label),
];
