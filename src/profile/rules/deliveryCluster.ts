export type ClusterId = string | number;

/**
 * Whether a place is in a delivery cluster. For a place outside all clusters, the services send false, 0, "0" or
 * nothing.
 */
export const isServed = (cluster?: ClusterId | false | null): cluster is ClusterId =>
  Boolean(cluster) && cluster !== '0';
