/** An outside service that the owner is signed in to as well. */
interface HostedAuth {
  signIn: () => Promise<void>;
  signOut: () => Promise<void>;
}

/** Does nothing until a real service is connected. No feature depends on it. */
let service: HostedAuth = { signIn: async () => undefined, signOut: async () => undefined };

/** @public */
export const connectHostedAuth = (connected: HostedAuth) => {
  service = connected;
};

export const hostedAuth = () => service;
