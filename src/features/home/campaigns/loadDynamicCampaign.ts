import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  firebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { atomicAction } from '../../../core/di/atomicAction';
import { getErrorMessage } from '../../../core/errorMessage';
import { isRecord } from '../../../core/isRecord';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';
import type { DynamicCampaign } from './dynamicCampaign';
import { dynamicCampaignsStore } from './dynamicCampaignsStore';

const isCampaign = (entry: unknown): entry is DynamicCampaign =>
  isRecord(entry) && typeof entry.type === 'string';

/** The campaigns of the displayed language. */
export const dynamicCampaignsRepository = atomicAction(function dynamicCampaignsRepository(
  remoteConfiguration: JsonConfiguration = firebaseRemoteConfiguration,
  languageExtractor: LanguageEntryReader = jsonConfigDeviceLanguageExtractor,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
): DynamicCampaign[] | undefined {
  try {
    const byLanguage = remoteConfiguration.getConfigurationAsJson(FirebaseRemoteConfigKeys.DynamicCampaigns);
    if (!isRecord(byLanguage)) {
      throw new Error('The campaigns are no record');
    }
    const campaigns: unknown = languageExtractor.getTypedConfigBasedOnDeviceLanguage(byLanguage);
    return Array.isArray(campaigns) ? campaigns.filter(isCampaign) : undefined;
  } catch (error) {
    void errorMonitoring.recordErrorByName('DynamicCampaignsRepositoryFailure', {
      error: getErrorMessage(error),
    });
    return undefined;
  }
});

export const loadDynamicCampaign = atomicAction(function loadDynamicCampaign(
  repository: typeof dynamicCampaignsRepository = dynamicCampaignsRepository,
  store: Pick<typeof dynamicCampaignsStore, 'setState'> = dynamicCampaignsStore,
): void {
  store.setState({ campaigns: repository() });
});
