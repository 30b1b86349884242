import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { getDocumentsFolder, writeToFile } from './deviceFiles';

declare module '../../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.GetDocumentsFolder]: typeof getDocumentsFolder;
    [ServiceKeys.WriteToFile]: typeof writeToFile;
  }
}

diContainer.register(ServiceKeys.GetDocumentsFolder, () => getDocumentsFolder);
diContainer.register(ServiceKeys.WriteToFile, () => writeToFile);
