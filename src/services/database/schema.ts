// This code makes a new database or upgrades an old one. It is large, so the app loads it only when it is needed.
export { loadPackagedLocalities, renewTables } from './newestTables';
export { preloadedProductSql } from './packagedData';
export { schemaStatements } from './schemaStatements';
export { tableDefinitions } from './tableDefinitions';
