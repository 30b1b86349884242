// Component tests run without the native module, which the library needs as soon as it is loaded.
module.exports = require('@react-native-community/netinfo/jest/netinfo-mock');
