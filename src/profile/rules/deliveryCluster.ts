export type ClusterId = string | number;

/**
 * True if the server has found a delivery cluster for a point. For a point outside all clusters, it sends false, 0, "0"
 * or nothing.
 */
export const isServed = (cluster?: ClusterId | false | null): cluster is ClusterId =>
  Boolean(cluster) && cluster !== '0';
