/** The ends of the ids of a header's buttons. Each id begins with the header's own id. */
export const templateHeaderTestIds = {
  COMMON: { CHAT: '-chat', UPDATES: '-updates', ACCOUNT: '-account' },
} as const;
