const { join } = require('node:path');
const config = require('../../../metro.config.js');

// The app's own settings, for another entry file.
module.exports = {
  ...config,
  projectRoot: __dirname,
  watchFolders: [join(__dirname, '..', '..', '..')],
  server: { ...config.server, unstable_serverRoot: __dirname },
};
