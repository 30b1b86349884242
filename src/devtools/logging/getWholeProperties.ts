import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { LoggingData } from './loggingData';
import { PREVIEW_LENGTH } from './loggingDataActions';

/** The list holds the beginning of the properties only. An entry that is gone gives what is left of it. */
export async function getWholeProperties(
  { id, properties }: LoggingData,
  repository = diContainer.get(ServiceKeys.DbReadLoggingData),
): Promise<string | null> {
  if (!properties || properties.length < PREVIEW_LENGTH) {
    return properties;
  }
  return (await repository.getById(id))?.properties ?? properties;
}
