import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { betaFeaturesStore } from '../../services/betaFeatures/betaFeaturesStore';
import { FeatureFlagKey } from './featureFlagKey';
import { useFeatureFlag } from './useFeatureFlag';

let isOn = false;
diContainer.register(ServiceKeys.GetValueForBetaFeatureKey, () => () => isOn);
diContainer.register(ServiceKeys.GetBooleanRemoteFeatureFlag, () => () => false);
diContainer.register(ServiceKeys.GetLocaleConfigurationRemoteFeatureFlag, () => () => false);

function Flag() {
  return <Text>{useFeatureFlag(FeatureFlagKey.Favourites) ? 'on' : 'off'}</Text>;
}

test('a component follows the local switches at once', async () => {
  await render(<Flag />);
  isOn = true;
  expect(screen.getByText('off')).toBeTruthy();
  await act(() => betaFeaturesStore.setState(({ betaFeatures }) => ({ betaFeatures: [...betaFeatures] })));
  expect(screen.getByText('on')).toBeTruthy();
});
