import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import { Task, type TaskStep } from './task';

/** Lets links open their screens, and the developer log follow events and stores. */
export class NavigationListenersLoader extends Task {
  constructor(
    private readonly registerNavigationListeners: () => unknown,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
    this.steps = [this.registerListeners];
  }

  private registerListeners: TaskStep = async () => {
    await this.registerNavigationListeners();
    const registerLoggingEventListener = diContainer.get(ServiceKeys.RegisterLoggingEventListener);
    const registerStoresListeners = diContainer.get(ServiceKeys.RegisterStoresListeners);
    await registerLoggingEventListener();
    await registerStoresListeners();
  };
}
