export const SKIN_GROUP = 72;
export const BOX_GROUP = 74;

export const HELP = { groupCode: 73, missionId: 275 };

/** The boxes' part of the mall, which takes its code as a text. */
export const BOX_SECTION = { categoryFirst: '74' };
