import type { imgs } from '@/assets/imgs';

type PictureName = keyof typeof imgs.aiAgent;

/** An answer that leads to a feature of the app. */
export interface Card {
  pictures: [background: PictureName, icon: PictureName];
  title: string;
  lines: [string, string];
  button: string;
  open: () => void | Promise<void>;
}
