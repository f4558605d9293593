/** The server joins the names of a record's pictures by commas. */
export const pictureNames = (joined: string | null | undefined): string[] =>
  (joined ?? '').split(',').filter(Boolean);
