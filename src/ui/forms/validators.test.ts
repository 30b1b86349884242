import { AccountEmailValidator, ValidatorUtility } from './validators';

test.each([
  ['', false],
  [' ', true],
  ['a', true],
  [null, false],
  [undefined, false],
])('the text %j counts as filled: %s', (text, isFilled) => {
  expect(ValidatorUtility.validateNotEmptyString(text)).toBe(isFilled);
});

test.each([
  [0, true],
  [false, true],
  ['', true],
  [null, false],
  [undefined, false],
])('%j is a value: %s', (value, isValue) => {
  expect(ValidatorUtility.validateNotEmptyValue(value)).toBe(isValue);
});

test.each([
  ['ann.o+trips@mail.example.com', true],
  ["jürgen_o'neil@example.com", true],
  ['"ann @ home"@example.com', true],
  ['ann@[300.1.2.3]', true],
  ['ann@-a-.example.CO', true],
  ['.ann@example.com', false],
  ['ann.@example.com', false],
  ['ann..o@example.com', false],
  ['ann o@example.com', false],
  ['""@example.com', false],
  ['ann@example', false],
  ['ann@example.c', false],
  ['ann@example.c0m', false],
  ['ann@1.2.3.4', false],
  ['ann@[1.2.3]', false],
  ['ann@exämple.com', false],
  ['ann@example.com\n', false],
  ['', false],
  [null, false],
  [undefined, false],
])('%j is an e-mail address: %s', (text, isAddress) => {
  expect(new AccountEmailValidator().validate(text)).toBe(isAddress);
});
