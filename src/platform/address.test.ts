import { resolveAddress, restoreAddress } from './address';

afterEach(() => {
  delete process.env.EXPO_PUBLIC_SANDBOX;
});

test('a production build leaves every address alone', () => {
  const address = 'https://services.corvanta.example/carts?id=1';
  expect(resolveAddress(address)).toBe(address);
  expect(restoreAddress('http://localhost:4600/~/services.corvanta.example/carts')).toBe(
    'http://localhost:4600/~/services.corvanta.example/carts',
  );
});

test.each([
  ['https://services.corvanta.example/carts?id=1#top', '/~/services.corvanta.example/carts?id=1#top'],
  ['https://services.corvanta.example', '/~/services.corvanta.example'],
  ['https://services.corvanta.example?id=$&', '/~/services.corvanta.example?id=$&'],
])('a sandbox build leads %s to the sandbox and back', (address, path) => {
  process.env.EXPO_PUBLIC_SANDBOX = 'http://localhost:4600/';
  expect(resolveAddress(address)).toBe(`http://localhost:4600${path}`);
  expect(restoreAddress(`http://localhost:4600${path}`)).toBe(address);
});

test.each([
  'http://services.corvanta.example/carts',
  'https://maps.other.org/services.corvanta.example',
  'https://services.corvanta.example.other.org/',
  'https://services.corvanta.example@other.org/',
  'tel:+34600000000',
])('a sandbox build leaves %s alone', (address) => {
  process.env.EXPO_PUBLIC_SANDBOX = 'http://localhost:4600';
  expect(resolveAddress(address)).toBe(address);
  expect(restoreAddress(address)).toBe(address);
});
