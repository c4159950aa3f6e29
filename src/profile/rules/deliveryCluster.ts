export type ClusterId = string | number;

/** Whether a place lies in a delivery cluster. For one outside of all, the services say false, 0, "0" or nothing. */
export const isServed = (cluster?: ClusterId | false | null): cluster is ClusterId =>
  Boolean(cluster) && cluster !== '0';
