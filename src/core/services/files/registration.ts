import { type Bound, diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { getDocumentsFolder, writeToFile } from './deviceFiles';

const services = {
  [ServiceKeys.GetDocumentsFolder]: () => getDocumentsFolder,
  [ServiceKeys.WriteToFile]: () => writeToFile,
};

declare module '../../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
