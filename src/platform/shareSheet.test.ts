import * as FileSystem from 'expo-file-system';
import { shareSheet } from './shareSheet.native';

jest.mock('expo-sharing', () => ({ shareAsync: async () => undefined }));
jest.mock('react-native', () => ({ Platform: { OS: 'android' }, Share: {} }));

const files: Map<string, Uint8Array> = Reflect.get(FileSystem, 'entries');
const share = (title: string) =>
  shareSheet.open({ title, address: 'data:application/pdf;base64,JVBERg==', mediaType: 'application/pdf' });

test('of shared documents the last one stays, and none after the end of the session', async () => {
  files.set('file:///cache/Boarding pass.pdf', new Uint8Array());
  files.set('file:///cache/picture.jpg', new Uint8Array());
  await share('Rome/London');
  await share('London - Rome');
  expect([...files.keys()]).toEqual([
    'file:///cache/Boarding pass.pdf',
    'file:///cache/picture.jpg',
    'file:///cache/shared/London - Rome.pdf',
  ]);
  files.set('file:///documents/logs.json', new Uint8Array());
  await shareSheet.open({
    title: 'Log',
    address: 'file:///documents/logs.json',
    mediaType: 'application/json',
  });
  expect([...files.keys()].slice(2)).toEqual(['file:///cache/shared/logs.json']);
  shareSheet.forgetDocuments();
  expect([...files.keys()]).toEqual(['file:///cache/picture.jpg']);
});
