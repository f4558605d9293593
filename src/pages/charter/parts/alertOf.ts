import type { Dialog } from '@/components/overlay/dialog';

/** Tells the rider what a form still lacks. */
export const alertOf = (content: string): Dialog => ({
  content,
  buttons: [{ text: '确定', primary: true }],
  dismissible: true,
});
