import { StatusMessageSeverity, type TripStatus } from '../../tripRecords';
import { type StatusReply, StatusSeverityEnum } from '../tripReplies';

export const statusMapper: Readonly<Partial<Record<string, StatusMessageSeverity>>> = {
  [StatusSeverityEnum.CRITICAL]: StatusMessageSeverity.Critical,
  [StatusSeverityEnum.DEFAULT]: StatusMessageSeverity.Default,
  [StatusSeverityEnum.INFORMATIVE]: StatusMessageSeverity.Informative,
  [StatusSeverityEnum.SUCCESS]: StatusMessageSeverity.Success,
  [StatusSeverityEnum.WARNING]: StatusMessageSeverity.Warning,
};

export const adaptTripStatus = (status: StatusReply | undefined): TripStatus => ({
  label: status?.labelKey ? `mobile_app.${status.labelKey}` : undefined,
  severity: statusMapper[status?.severity ?? ''],
});
