import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/** A phone with a notch. */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};

function Providers({ children }: PropsWithChildren) {
  return <SafeAreaProvider initialMetrics={phone}>{children}</SafeAreaProvider>;
}

/** Renders a component with everything that the app's root puts around its screens. */
export function renderWithProviders(element: ReactElement) {
  return render(element, { wrapper: Providers });
}
