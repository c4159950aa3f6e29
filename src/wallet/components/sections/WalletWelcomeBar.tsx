/** Invites a store without coins and credit to top up. */
export const WalletWelcomeBar = (_props: { screenName?: string }) => null;
