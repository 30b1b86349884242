const { getUnusedPackages } = require('./scripts/outsideServices');

const nowhere = { platforms: { android: null, ios: null } };

module.exports = { dependencies: Object.fromEntries(getUnusedPackages().map((name) => [name, nowhere])) };
