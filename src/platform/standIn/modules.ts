/** Module name → its constants, and what its operations answer by default. */
export type StandIn = Record<string, unknown>;

export const standInModules: Record<string, StandIn> = {};
