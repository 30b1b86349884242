/** Whether push messages may be shown. `NotSet`: the system's question can still be asked. */
export enum PermissionState {
  NotSet = 0,
  Granted = 1,
  Denied = 2,
}
