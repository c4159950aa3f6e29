/** Whether an outcome is for the request of that path: one without an endpoint is for whoever asked. @public */
export const isValidEndPoint = (endpoint: string | undefined, path: string) => !endpoint || endpoint === path;
