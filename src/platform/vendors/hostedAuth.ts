/**
 * An outside service with its own sign-in. When the owner signs in to the app, the app also signs them in to this
 * service. It signs them out of the service when they sign out of the app, and when they get a new code to verify their
 * number.
 */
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
