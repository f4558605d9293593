/** What makes a campaign look like itself. Plain data: the picture scripts read it, too. */
export interface CampaignTheme {
  title: string;
  /** What fills the scene's sky: one of `scripts/pictures/motifs.ts`, or an icon of the open set. */
  motif: string;
  /** Behind the white title. */
  sky: string;
  /** The page below the scene. */
  ground: string;
  /** Buttons and headings; white can be read on it. */
  accent: string;
  /** Tiles and tracks on a white panel. */
  pale: string;
  /** What shines: the motif, and the rim of what is lit. */
  glow: string;
}

type Colours = [sky: string, ground: string, accent: string, pale: string, glow: string];

/** For a table of themes, one to a line. */
export function theme(title: string, motif: string, colours: Colours): CampaignTheme {
  const [sky, ground, accent, pale, glow] = colours;
  return { title, motif, sky, ground, accent, pale, glow };
}
