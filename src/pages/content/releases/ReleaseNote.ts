import type { OS } from '@/platform/os';

export interface ReleaseNote {
  /** "2.4.26" for a release, "2.4.26_3" for a build after it. */
  version: string;
  sketch: string;
  OS: (typeof OS)[];
  /** "YYYY-MM-DD HH:mm" */
  time: string;
  /** A major version. */
  importance: boolean;
  /** HTML */
  content: string;
  /** Hidden while exactly this version is installed. */
  notShowV?: string;
  /** Shown only while exactly this version is installed. */
  onlyShowV?: string;
}

export interface Installed {
  os: typeof OS;
  version: string;
}

export const NOTES_A_PAGE = 10;

const isFor = ({ OS: systems, onlyShowV, notShowV }: ReleaseNote, { os, version }: Installed) =>
  systems.includes(os) && (onlyShowV ? onlyShowV === version : notShowV !== version);

/** One page, counted from 1, of the notes that are meant for this phone. */
export const pageOfNotes = (notes: readonly ReleaseNote[], installed: Installed, page: number) =>
  notes
    .filter((note) => isFor(note, installed))
    .slice(NOTES_A_PAGE * (page - 1), NOTES_A_PAGE * page);
