interface StripNotice {
  id?: string;
  title?: string;
  body: string;
}

/** The browser build shows its phone's notices. A phone has its own place for them. */
export const noticeStrip = {
  /** Gives the way to remove the notice. */
  show:
    (_notice: StripNotice): (() => void) =>
    () => {},
};
