// What only a new or an older database needs, in one piece: it is large, and loads when there is such a database.
export { loadPackagedLocalities, renewTables } from './newestTables';
export { preloadedProductSql } from './packagedData';
export { schemaStatements } from './schemaStatements';
export { tableDefinitions } from './tableDefinitions';
