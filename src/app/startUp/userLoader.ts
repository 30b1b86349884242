import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import { Task } from './task';
import type { UserSessionRefresher } from './userSessionRefresher';

/** Brings back the traveller who was signed in. */
export class UserLoader extends Task {
  constructor(
    userSessionRefresher: Pick<UserSessionRefresher, 'init'>,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
    this.steps = [() => userSessionRefresher.init()];
  }
}
