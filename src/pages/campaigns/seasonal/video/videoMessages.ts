/** To the video page. `data` is the video's address, which never becomes part of the page's text. */
export type VideoOrder = { action: 'loop'; data: string } | { action: 'playOnce'; data: string };

/** From the video page. */
export interface VideoReport {
  type: 'goBack' | 'videoEnded';
}
