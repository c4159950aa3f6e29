/** The hosted service in which a signed-in owner is known as well. */
interface HostedAuth {
  signIn: () => Promise<void>;
  signOut: () => Promise<void>;
}

/** Nothing depends on it: without the maker's project there is nobody to sign in to. */
let service: HostedAuth = { signIn: async () => undefined, signOut: async () => undefined };

/** @public */
export const connectHostedAuth = (connected: HostedAuth) => {
  service = connected;
};

export const hostedAuth = () => service;
