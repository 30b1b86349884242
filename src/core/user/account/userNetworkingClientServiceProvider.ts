import {
  type FirebaseRemoteConfigKey,
  FirebaseRemoteConfigKeys as Keys,
} from '../../config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from '../../networking/endpoints/networkingClientDomains';
import { withEndpointPath } from '../../networking/endpoints/withEndpointPath';

const endpoint = (name: string, pathKey: FirebaseRemoteConfigKey) =>
  withEndpointPath(name, NetworkingClientDomains.kestBe, pathKey);

/** The endpoints of the account back end. Every call of them carries the account's access token. */
export class UserNetworkingClientServiceProvider {
  static UserInformation = () => endpoint('UserInformation', Keys.UserInformation);
  static UpdatePersonalDetailsAndContactInfo = () =>
    endpoint('UpdatePersonalDetailsAndContactInfo', Keys.UpdatePersonalDetailsAndContactInfo);
  static DeleteAccount = () => endpoint('DeleteAccount', Keys.DeleteAccount);
  static ChangePassword = () => endpoint('ChangePassword', Keys.ChangePassword);
  static LinkedEmailsRetrieve = () => endpoint('LinkedEmailsRetrieve', Keys.LinkedEmailsRetrieve);
  static LinkedEmailAdd = () => endpoint('LinkedEmailAdd', Keys.LinkedEmailsAdd);
  static LinkedEmailResendConfirmation = () =>
    endpoint('LinkedEmailResendConfirmation', Keys.LinkedEmailResendConfirmation);
  static LinkedEmailDelete = () => endpoint('LinkedEmailDelete', Keys.LinkedEmailDelete);
}
