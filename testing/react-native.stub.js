// What logic modules may touch of the toolkit when they are tested in plain Node.
const listeners = new Set();

module.exports = {
  Platform: {
    OS: 'ios',
    Version: '17.0',
    select: (choices) => choices.ios ?? choices.native ?? choices.default,
  },
  AppState: {
    currentState: 'active',
    addEventListener: (_type, listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  },
  Dimensions: { get: () => ({ width: 390, height: 844, scale: 3, fontScale: 1 }) },
  NativeModules: {},
  Linking: {
    openURL: async () => true,
    canOpenURL: async () => true,
    getInitialURL: async () => null,
    addEventListener: () => ({ remove: () => undefined }),
  },
};
