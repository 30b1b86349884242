import { atomicAction } from '../../core/di/atomicAction';

/** Whether a record holds nothing of value. Without a record the result is undefined and the failure is reported. */
export const areAllPropertiesFalsy = atomicAction(function areAllPropertiesFalsy(record: object) {
  return Object.values(record).every((value) => !value);
});
