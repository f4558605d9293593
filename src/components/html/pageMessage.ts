export interface SizeReport {
  width: number;
  height: number;
}

/** A tap on a picture: the addresses of all pictures in the page, and which it was. */
export interface ImageTap {
  urls: string[];
  curIndex: number;
}

export interface LinkTap {
  link: string;
  /** The one that the page was made with, if the rider has tapped. */
  seal?: unknown;
}

const isSize = (message: Partial<SizeReport>): message is SizeReport =>
  Number.isFinite(message.width) && Number.isFinite(message.height);

const isImageTap = ({ urls, curIndex }: Partial<ImageTap>) =>
  Array.isArray(urls) && urls.every((url) => typeof url === 'string') && Number.isInteger(curIndex);

const isLinkTap = ({ link }: Partial<LinkTap>) => typeof link === 'string';

/** What a page tells the app. Its HTML may hold scripts of its own, and they can tell anything. */
export function readPageMessage(text: unknown): SizeReport | ImageTap | LinkTap | undefined {
  try {
    const message = JSON.parse(String(text)) as SizeReport & ImageTap & LinkTap;
    return [isSize, isImageTap, isLinkTap].some((fits) => fits(message)) ? message : undefined;
  } catch {
    return undefined;
  }
}
