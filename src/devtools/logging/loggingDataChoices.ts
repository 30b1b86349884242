import { LoggingDataLevelTypes, LoggingDataTypes } from '../../core/services/developerLog/loggingVocabulary';

const dataTypes = Object.values(LoggingDataTypes).sort((a, b) => a.localeCompare(b));
const levelTypes = Object.values(LoggingDataLevelTypes).sort((a, b) => a.localeCompare(b));

export const getDataTypes = (): readonly LoggingDataTypes[] => dataTypes;
export const getLevelTypes = (): readonly LoggingDataLevelTypes[] => levelTypes;
