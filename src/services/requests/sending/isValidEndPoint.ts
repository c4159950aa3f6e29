/** @public */
export const isValidEndPoint = (endpoint: string | undefined, path: string) => !endpoint || endpoint === path;
