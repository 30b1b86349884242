const days = new Intl.DateTimeFormat('en-GB', {
  day: '2-digit',
  month: 'short',
  year: 'numeric',
  timeZone: 'UTC',
});

/** Of a time as clocks on the spot show it: "04 Jan 2027". */
export const dayOf = (time: string) => days.format(Date.parse(`${time}Z`));
export const clockOf = (time: string) => time.slice(11, 16);
