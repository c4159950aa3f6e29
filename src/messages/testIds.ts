export const featureTestIds = {
  CHAT_HOME_SCREEN: {
    CHAT_BTN: 'chat-btn',
    TEXT_UNLINKED: 'chat-text-unlinked',
    TEXT_LINKED_NO_USER: 'chat-text-linked-no-user',
    TEXT_LINKED: 'chat-text-linked',
  },
} as const;
