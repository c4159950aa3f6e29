/** What follows a header's id in the ids of its buttons. */
export const templateHeaderTestIds = {
  COMMON: { CHAT: '-chat', UPDATES: '-updates', ACCOUNT: '-account' },
} as const;
