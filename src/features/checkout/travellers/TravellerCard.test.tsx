import { fireEvent, render, screen } from '@testing-library/react-native';
import { PersonalDetails } from '../../../core/user/personalDetails';
import { TravellerCard } from './TravellerCard';
import { TravellerPersonalDetailsFormatter as Formatter } from './travellerPersonalDetailsFormatter';

test.each([
  ['ada', 'Lind', 'aL', 'ada Lind', 'ada L.'],
  ['Ada', '', 'A', 'Ada', ''],
  [undefined, 'Lind', 'L', 'Lind', ''],
  [undefined, undefined, '', 'Myself', ''],
])('%s %s is written %j, %j and %j', (name, surname, initials, fullName, shortName) => {
  const details = new PersonalDetails(undefined, name, surname);
  expect(Formatter.formatInitials(details)).toBe(initials);
  expect(Formatter.formatFullName(details)).toBe(fullName);
  expect(Formatter.formatShortName(details)).toBe(shortName);
});

const bornIn1990 = Date.parse('1990-05-07') / 1000;

test.each([
  ['nothing', new PersonalDetails('F', 'Ada', 'Lind', undefined, bornIn1990), '07.05.1990', 0],
  ['the gender', new PersonalDetails(undefined, 'Ada', 'Lind', undefined, bornIn1990), '07.05.1990', 1],
  ['the birth date', new PersonalDetails('F', 'Ada', 'Lind'), 'Date of birth', 1],
  ['nothing of who was born at 0', new PersonalDetails('F', 'Ada', 'Lind', undefined, 0), '01.01.1970', 0],
])('asks for %s', async (_, personalDetails, birthDate, questions) => {
  const onPress = jest.fn();
  const onClear = jest.fn();
  await render(<TravellerCard showClearIcon {...{ personalDetails, onPress, onClear }} />);
  expect(screen.getByText(birthDate)).toBeOnTheScreen();
  const missing = screen.queryAllByText('Enter missing details');
  expect(missing).toHaveLength(questions);
  await Promise.all(missing.map((question) => fireEvent.press(question)));
  expect(onPress).toHaveBeenCalledTimes(questions);
  await fireEvent.press(screen.getByLabelText('Delete, Ada Lind'));
  expect(onClear).toHaveBeenCalledTimes(1);
});
