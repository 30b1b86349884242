import NetInfo from '@react-native-community/netinfo';
import { networkState } from './networkState.native';

/** What the native side tells of each connection, the present one first. */
type Details = { present: object; ethernet: object };

test.each<{ phone: string; details: Details; address: string | undefined }>([
  {
    phone: 'Android over mobile data',
    details: { present: { cellularGeneration: '4g', carrier: 'A' }, ethernet: { ipAddress: '10.81.4.7' } },
    address: '10.81.4.7',
  },
  {
    phone: 'a phone over Wi-Fi',
    details: { present: { ipAddress: '192.168.0.9' }, ethernet: { ipAddress: '10.81.4.7' } },
    address: '192.168.0.9',
  },
  { phone: 'a phone without a network', details: { present: {}, ethernet: {} }, address: undefined },
])('$phone has the address $address', async ({ details, address }) => {
  jest.mocked(NetInfo.fetch).mockImplementation(async (connection) =>
    Object.assign({} as Awaited<ReturnType<typeof NetInfo.fetch>>, {
      details: connection === 'ethernet' ? details.ethernet : details.present,
    }),
  );
  await expect(networkState.getIPAddress()).resolves.toBe(address);
});
