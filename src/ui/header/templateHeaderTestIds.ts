/** The test id of a header's button is the header's own id, followed by one of these endings. */
export const templateHeaderTestIds = {
  COMMON: { CHAT: '-chat', UPDATES: '-updates', ACCOUNT: '-account' },
} as const;
