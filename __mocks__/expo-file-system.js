// The app's private folder in tests: a table in memory.
const entries = new Map();

class File {
  constructor(...path) {
    this.uri = path.map((part) => part.uri ?? part).join('/');
  }
  get exists() {
    return entries.has(this.uri);
  }
  create() {
    entries.set(this.uri, new Uint8Array());
  }
  write(content) {
    entries.set(this.uri, typeof content === 'string' ? new TextEncoder().encode(content) : content);
  }
  bytes = async () => entries.get(this.uri);
  delete() {
    entries.delete(this.uri);
  }
}

module.exports = {
  File,
  Paths: { document: { uri: 'file:///documents' }, cache: { uri: 'file:///cache' } },
  entries,
};
