type Pictures = Record<string, number | undefined>;

/** A place's picture from a group of `imgs`; none for an id that the group does not know. */
export const packagedPlace = (pictures: Pictures, missionId: number, isLit: boolean) =>
  pictures[`${isLit ? 'lit' : 'unlit'}_${missionId}`];
