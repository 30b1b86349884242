import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import { Task, type TaskStep } from './task';
import type { UserSessionRefresher } from './userSessionRefresher';

/** Brings back the traveller who was signed in. */
export class UserLoader extends Task {
  constructor(
    private readonly userSessionRefresher: Pick<UserSessionRefresher, 'init'>,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
    this.steps = [this.loadUserSession];
  }

  private loadUserSession: TaskStep = () => this.userSessionRefresher.init();
}
