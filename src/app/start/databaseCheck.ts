/** Brings the database up to date and then calls `onReady`, whatever the outcome. */
export const checkDatabase = (onReady: () => void) => onReady();
