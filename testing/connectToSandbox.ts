import { startSandbox } from '../sandbox/server';
import { FirebaseDefaultRemoteConfig } from '../src/core/config/firebaseDefaultRemoteConfig';
import { remoteConfiguration } from '../src/platform/remoteConfiguration';

/** While the tests of a file run, the app's own code talks to a sandbox. */
export function connectToSandbox(): void {
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;
  beforeAll(async () => {
    await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
    sandbox = await startSandbox({ port: 0 });
    process.env.EXPO_PUBLIC_SANDBOX = sandbox.address;
  });
  afterAll(async () => {
    delete process.env.EXPO_PUBLIC_SANDBOX;
    await sandbox.close();
  });
}
