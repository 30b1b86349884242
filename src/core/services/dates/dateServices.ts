import { DateToUnixConverter } from './dateToUnixConverter';
import { LanguageDateFormatAdapter } from './languageDateFormatAdapter';
import { LocalTimestampAdapter, UTCTimestampAdapter } from './timestampAdapter';
import { UnixDateFormatter } from './unixDateFormatter';
import { UnixDateGenerator } from './unixDateGenerator';

const localTime = new LocalTimestampAdapter();
const utc = new UTCTimestampAdapter();

export const languageDateFormatAdapter = new LanguageDateFormatAdapter();
/** The device's time zone. */
export const unixDateGenerator = new UnixDateGenerator(localTime);
export const unixDateGeneratorUtc = new UnixDateGenerator(utc);
/** The device's time zone. */
export const unixDateFormatter = new UnixDateFormatter(localTime, languageDateFormatAdapter);
/** UTC. What it reads is shown and sent again with `unixDateFormatterUtc`. */
export const dateToUnixConverter = new DateToUnixConverter(utc);
export const dateToUnixConverterLocal = new DateToUnixConverter(localTime);
/** For calendar days that came as text: the same day in every time zone. */
export const unixDateFormatterUtc = new UnixDateFormatter(utc, languageDateFormatAdapter);
