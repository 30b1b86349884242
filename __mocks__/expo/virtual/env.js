// Build settings in tests: the ones of the running process. The original is no CommonJS module.
module.exports = { env: process.env };
