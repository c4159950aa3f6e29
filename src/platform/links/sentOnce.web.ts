/** Empty, because a browser sends an unknown header only if the service allows it. */
export const sentOnce = {};

/**
 * Shorter than on a phone. If a connection has been silent for ten seconds, and stays silent for ten more after the
 * next request, Chrome sends this request again by itself.
 */
export const checkedFor = 8000;
