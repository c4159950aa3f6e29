export type ClusterId = string | number;

/** True if a point is in a delivery cluster. For any other point, the server sends false, 0, "0" or nothing. */
export const isServed = (cluster?: ClusterId | false | null): cluster is ClusterId =>
  Boolean(cluster) && cluster !== '0';
