/*
 * Provides two white signs, alike in size and line.
 */
import { white } from '../palette';
import { icon } from '../picture';

/**
 * Exported next to the pictures, as a path from the project's root.
 */
export const folder = 'src/components/overlay';

export const pictures = { success: icon('check', 28, white, 2.5), fail: icon('x', 28, white, 2.5) };
