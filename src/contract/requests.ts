/** @public */
export const REST_API_TYPES = { GET: 'GET', POST: 'POST' } as const;
/** @public */
export const REQUEST_CONTENT_TYPE = { MULTIPART_FORM_DATA: 'multipart/form-data' } as const;
export const SORTING_ORDERS = { ASC: 'asc', DESC: 'desc' } as const;
