// Code that is needed only to make a new database or to upgrade an old one. It is large, so other starts don't load it.
export { loadPackagedLocalities, renewTables } from './newestTables';
export { preloadedProductSql } from './packagedData';
export { schemaStatements } from './schemaStatements';
export { tableDefinitions } from './tableDefinitions';
