/** An outside service. When the owner signs in to the app or out of it, the app does the same at this service. */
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
