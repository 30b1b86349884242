import {
  type FirebaseRemoteConfigKey,
  FirebaseRemoteConfigKeys,
} from '../../config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from '../../networking/endpoints/networkingClientDomains';
import { withEndpointPath } from '../../networking/endpoints/withEndpointPath';

const endpoint = (name: string, pathKey: FirebaseRemoteConfigKey) => () =>
  withEndpointPath(name, NetworkingClientDomains.kestBe, pathKey);

/** The endpoints of the account back end. Every call of them carries the account's access token. */
export const UserNetworkingClientServiceProvider = {
  UserInformation: endpoint('UserInformation', FirebaseRemoteConfigKeys.UserInformation),
  UpdatePersonalDetailsAndContactInfo: endpoint(
    'UpdatePersonalDetailsAndContactInfo',
    FirebaseRemoteConfigKeys.UpdatePersonalDetailsAndContactInfo,
  ),
  DeleteAccount: endpoint('DeleteAccount', FirebaseRemoteConfigKeys.DeleteAccount),
  ChangePassword: endpoint('ChangePassword', FirebaseRemoteConfigKeys.ChangePassword),
  LinkedEmailsRetrieve: endpoint('LinkedEmailsRetrieve', FirebaseRemoteConfigKeys.LinkedEmailsRetrieve),
  LinkedEmailAdd: endpoint('LinkedEmailAdd', FirebaseRemoteConfigKeys.LinkedEmailsAdd),
  LinkedEmailResendConfirmation: endpoint(
    'LinkedEmailResendConfirmation',
    FirebaseRemoteConfigKeys.LinkedEmailResendConfirmation,
  ),
  LinkedEmailDelete: endpoint('LinkedEmailDelete', FirebaseRemoteConfigKeys.LinkedEmailDelete),
};
