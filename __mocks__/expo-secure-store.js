// The key chain in tests: a table in memory with the limits of the real one.
const entries = new Map();

const checkName = (name) => {
  if (!/^[\w.-]+$/.test(name)) throw new Error(`Invalid key: ${name}`);
};

module.exports = {
  getItemAsync: async (name) => {
    checkName(name);
    return entries.get(name) ?? null;
  },
  setItemAsync: async (name, text) => {
    checkName(name);
    if (Buffer.byteLength(text) > 2048) throw new Error('Value too long');
    entries.set(name, text);
  },
  deleteItemAsync: async (name) => {
    entries.delete(name);
  },
  entries,
};
