import { CVEmarsysModule } from '../../../platform/customerMessaging';

/** Switches the CRM service to an application of the company. */
export const updateCrmApplicationIdService = (
  code?: string,
  crmModule: { setApplicationCode(code?: string): Promise<void> } = CVEmarsysModule,
): Promise<void> => crmModule.setApplicationCode(code);
