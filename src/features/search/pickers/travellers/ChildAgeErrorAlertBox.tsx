import { getLocalizedValueFor } from '../../../../localization/localize';
import { AlertBox } from '../../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../../ui/components/alerts/alertType';
import { type ChildTravellerError, ChildTravellerErrorAlertMap } from './childTravellerError';

export function ChildAgeErrorAlertBox({ errorType }: { errorType: ChildTravellerError | null }) {
  if (errorType === null) {
    return null;
  }
  const { titleKey, bodyKey } = ChildTravellerErrorAlertMap[errorType];
  return (
    <AlertBox
      type={AlertType.error}
      title={getLocalizedValueFor(titleKey)}
      body={getLocalizedValueFor(bodyKey)}
    />
  );
}
