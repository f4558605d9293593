import type { LineBadge } from './getLineState';
import { Tag } from './Tag';

/** What riders should know of a line at a glance; nothing for most. */
export const LineTag = ({ state }: { state?: LineBadge | null | false }) =>
  state ? <Tag text={state.smallText} colour={state.color} /> : null;
