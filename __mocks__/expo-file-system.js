// The app's private folder in tests: a table in memory.
const entries = new Map();

class File {
  constructor(...path) {
    this.uri = path.map((part) => part.uri ?? part).join('/');
  }
  get exists() {
    return entries.has(this.uri);
  }
  get size() {
    return entries.get(this.uri)?.length ?? 0;
  }
  create() {
    entries.set(this.uri, new Uint8Array());
  }
  write(content) {
    entries.set(this.uri, typeof content === 'string' ? new TextEncoder().encode(content) : content);
  }
  bytes = async () => entries.get(this.uri);
  async move(folder) {
    const content = entries.get(this.uri);
    this.delete();
    this.uri = `${folder.uri}/${this.uri.split('/').at(-1)}`;
    this.write(content);
  }
  delete() {
    entries.delete(this.uri);
  }
}

/** There as long as it holds something. */
class Directory {
  constructor(...path) {
    this.uri = path.map((part) => part.uri ?? part).join('/');
  }
  get exists() {
    return this.list().length > 0;
  }
  create() {}
  list() {
    const uris = [...entries.keys()].filter((uri) => uri.startsWith(`${this.uri}/`));
    return uris.map((uri) => new File(uri));
  }
  delete() {
    for (const file of this.list()) {
      file.delete();
    }
  }
}

module.exports = {
  Directory,
  File,
  Paths: { document: new Directory('file:///documents'), cache: new Directory('file:///cache') },
  entries,
};
