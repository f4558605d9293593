/** `runStatus` of a mission or of a group. Campaigns add codes of their own below 0. */
export const RunStatus = { notDone: 0, toTake: 1, toPickUp: 2, taken: 3, noneLeft: 4 } as const;

export const PrizeType = {
  nothing: -1,
  points: 0,
  ticket: 1,
  gift: 2,
  lottery: 3,
  picture: 4,
  page: 5,
  consent: 6,
} as const;

/** `takeStatus` of a won prize. */
export const TakeStatus = { waiting: 0, collected: 2, noneLeft: 4 } as const;
