/**
 * True if an outcome belongs to the request of this path. An outcome without an endpoint belongs to all requests.
 * @public
 */
export const isValidEndPoint = (endpoint: string | undefined, path: string) => !endpoint || endpoint === path;
