/** Empty, because a browser sends an unknown header only if the service allows it. */
export const sentOnce = {};
