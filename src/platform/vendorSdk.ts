/** Whether this build tracks installations with the vendor's SDK. Only such a build may ask for the permission to track. */
export const isAttributionSetUp = () =>
  Boolean(
    process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY &&
      process.env.EXPO_PUBLIC_APP_STORE_APP_ID &&
      !process.env.EXPO_PUBLIC_SANDBOX,
  );

/** Gives what a vendor's SDK offers. If its native part can't be loaded, the service stays played. */
export function loadSdk<T>(create: () => T, played: T): T {
  try {
    return create();
  } catch {
    return played;
  }
}

/** For what nobody waits for: an SDK that throws or rejects loses its event, and the app goes on. */
export async function attempt(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch {
    // There is nobody to tell: the services that hear of failures are themselves such SDKs.
  }
}
