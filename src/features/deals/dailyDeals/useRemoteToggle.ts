import { useMemo } from 'react';
import type { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';

type RemoteKey = (typeof FirebaseRemoteConfigKeys)[keyof typeof FirebaseRemoteConfigKeys];

/** A remote switch, as it stood when the view asked for it first. */
export const useRemoteToggle = (key?: RemoteKey): boolean =>
  useMemo(() => (key ? firebaseRemoteConfiguration.getConfigurationAsBoolean(key) : false), [key]);
