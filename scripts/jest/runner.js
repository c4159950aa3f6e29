// Before a worker ends, Node frees all its objects, which can take seconds. Jest waits half a second, and then reports
// that a test has left something open. So a worker that has nothing left to do ends at once.
process.on('beforeExit', () => process.exit());
module.exports = require('jest-circus/runner');
