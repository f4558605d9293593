export const GROUP = { invitations: 67, tasks: 68, fortuneLog: 69, ranking: 70, cards: 71 };

export const INVITATION = [GROUP.invitations, 254] as const;
export const SHARE = { missionGroupCode: GROUP.tasks, missionId: 257 };
export const EXCHANGE = { missionGroupCode: GROUP.cards, missionId: 272 };

/** The account of the cards takes its code as a text. */
export const CARD_ACCOUNT = { gpCode: '71' };
