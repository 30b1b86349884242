import type { TextStyle } from 'react-native';
import { Color } from '../../../ui/tokens/color';
import { FontFamily } from '../../../ui/tokens/fonts';
import { StatusMessageSeverity } from '../tripRecords';

type StatusLook = {
  textColor: string;
  background: string;
  fontFamily: FontFamily;
  textDecorationLine: TextStyle['textDecorationLine'];
};

const bold = (textColor: string, background: string): StatusLook => ({
  textColor,
  background,
  fontFamily: FontFamily.ubuntuBold,
  textDecorationLine: 'none',
});

/** Looks like a link: what the booking's page says counts. */
const unknown: StatusLook = {
  textColor: Color.primary400,
  background: Color.gray100,
  fontFamily: FontFamily.ubuntuRegular,
  textDecorationLine: 'underline',
};

// Of each colour the tone that can be read on its light background, at this size.
const looks: Readonly<Record<StatusMessageSeverity, StatusLook>> = {
  [StatusMessageSeverity.Critical]: bold(Color.gray0, Color.danger500),
  [StatusMessageSeverity.Default]: bold(Color.gray800, Color.gray100),
  [StatusMessageSeverity.Informative]: bold(Color.primary400, Color.info50),
  [StatusMessageSeverity.Success]: bold(Color.success800, Color.success50),
  [StatusMessageSeverity.Warning]: bold(Color.warning800, Color.danger50),
  [StatusMessageSeverity.None]: unknown,
};

/** How the status of a trip is written. */
export const statusUIMapper = (severity: StatusMessageSeverity | undefined): StatusLook =>
  looks[severity ?? StatusMessageSeverity.None] ?? unknown;
