/** States of the system's permission to track across apps. */
export enum PermissionAuthorizationStatus {
  unavailable = 0,
  notDetermined = 1,
  limited = 2,
  granted = 3,
  denied = 4,
}
