// The system's cryptography in tests: that of Node.
const crypto = require('node:crypto');

const CIPHER = 'aes-256-gcm';
const [NONCE_BYTES, TAG_BYTES] = [12, 16];

class AESEncryptionKey {
  constructor(bytes) {
    this.keyBytes = bytes;
  }
  static generate = async () => new AESEncryptionKey(crypto.randomBytes(32));
  static import = async (text, encoding) => new AESEncryptionKey(Buffer.from(text, encoding));
  encoded = async (encoding) => this.keyBytes.toString(encoding);
}

class AESSealedData {
  constructor(bytes) {
    this.sealedBytes = bytes;
  }
  static fromCombined = (bytes) => new AESSealedData(Buffer.from(bytes));
  combined = async () => new Uint8Array(this.sealedBytes);
}

module.exports = {
  AESEncryptionKey,
  AESSealedData,

  async aesEncryptAsync(bytes, { keyBytes }, { additionalData }) {
    const nonce = crypto.randomBytes(NONCE_BYTES);
    const cipher = crypto.createCipheriv(CIPHER, keyBytes, nonce).setAAD(Buffer.from(additionalData));
    const parts = [nonce, cipher.update(bytes), cipher.final()];
    return new AESSealedData(Buffer.concat([...parts, cipher.getAuthTag()]));
  },

  async aesDecryptAsync({ sealedBytes }, { keyBytes }, { additionalData }) {
    const [nonce, tag] = [sealedBytes.subarray(0, NONCE_BYTES), sealedBytes.subarray(-TAG_BYTES)];
    const decipher = crypto.createDecipheriv(CIPHER, keyBytes, nonce).setAAD(Buffer.from(additionalData));
    decipher.setAuthTag(tag);
    const text = decipher.update(sealedBytes.subarray(NONCE_BYTES, -TAG_BYTES));
    return new Uint8Array(Buffer.concat([text, decipher.final()]));
  },

  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  digestStringAsync: async (algorithm, text) => crypto.createHash(algorithm).update(text).digest('hex'),
  getRandomBytes: (count) => new Uint8Array(crypto.randomBytes(count)),
};
