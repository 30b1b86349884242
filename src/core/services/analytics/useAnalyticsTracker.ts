import { useState } from 'react';
import { type Analytics, AnalyticsTrackerApi } from './analyticsTrackerApi';

export function useAnalyticsTracker(): Analytics {
  const [analytics] = useState(() => AnalyticsTrackerApi.getInstance());
  return analytics;
}
