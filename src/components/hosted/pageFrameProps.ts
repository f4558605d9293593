import type { Ref } from 'react';

export interface HostedPageHandle {
  /** The page hears it only if, at this moment, its origin is one of these. */
  post(text: string, origins: readonly string[]): void;
  /** Steps back in the page's own history. False where there is none. */
  goBack(): boolean;
  reload(): void;
  /** Android only. */
  clearCache(): void;
  /** Phones only. The text must be fixed: no value is ever joined into a script. */
  runScript(script: string): void;
}

/** What a screen may set and hear of the page that it shows. */
export interface PageProps {
  ref?: Ref<HostedPageHandle>;
  uri: string;
  /** What a blind rider hears on entering it in a browser. */
  title?: string;
  /** Nothing comes from the cache, and an iPhone keeps nothing of it. */
  isPrivate?: boolean;
  onLoadStart?: () => void;
  /** After each load, also of a page that a link has led to. */
  onLoad?: () => void;
  /** The address that shows has changed. */
  onAddress?: (address: string) => void;
  /**
   * Asked before a link loads. False keeps it from loading. A screen that asks also gets the links for
   * a new window: it has to lead back from them.
   */
  mayLoad?: (address: string) => boolean;
  /** `sender` is the address or origin of the frame that spoke, which may not be the page's. */
  onMessage?: (text: string, sender: string) => void;
}

export interface PageFrameProps extends PageProps {
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  onFailure: (name: string) => void;
}
