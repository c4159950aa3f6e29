// Code that only a new or an older database needs. It is large, so it loads only if there is such a database.
export { loadPackagedLocalities, renewTables } from './newestTables';
export { preloadedProductSql } from './packagedData';
export { schemaStatements } from './schemaStatements';
export { tableDefinitions } from './tableDefinitions';
