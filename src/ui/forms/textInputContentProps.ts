import type { TextInputProps } from 'react-native';

/** What is typed into a field. It chooses keyboard, capitals, autofill and length. */
export enum TextInputWithValidationType {
  None = 0,
  Password = 1,
  NewPassword = 2,
  Email = 3,
  FirstName = 4,
  Surname = 5,
  PhoneNumber = 6,
  Address = 7,
  StreetNumber = 8,
  PostCode = 9,
  City = 10,
  DocumentNumber = 11,
}

export const TextInputWithValidationAutocompleteType = {
  none: 'none',
  sentences: 'sentences',
  words: 'words',
  characters: 'characters',
} as const;
export type TextInputWithValidationAutocompleteType =
  (typeof TextInputWithValidationAutocompleteType)[keyof typeof TextInputWithValidationAutocompleteType];

type PlatformProps = Required<Pick<TextInputProps, 'autoComplete' | 'textContentType' | 'keyboardType'>>;

export type TextInputContentProps = PlatformProps & {
  secureTextEntry: boolean;
  autoCapitalize: TextInputWithValidationAutocompleteType;
  maxLength: number;
};

const plain: TextInputContentProps = {
  secureTextEntry: false,
  autoCapitalize: 'none',
  autoComplete: 'off',
  textContentType: 'none',
  keyboardType: 'default',
  maxLength: 100,
};
const name: TextInputContentProps = {
  ...plain,
  autoCapitalize: 'words',
  autoComplete: 'name',
  maxLength: 50,
};
const password: TextInputContentProps = { ...plain, secureTextEntry: true, autoComplete: 'password' };

const contentProps: Record<TextInputWithValidationType, TextInputContentProps> = {
  [TextInputWithValidationType.None]: plain,
  [TextInputWithValidationType.Password]: { ...password, textContentType: 'password' },
  [TextInputWithValidationType.NewPassword]: { ...password, textContentType: 'newPassword' },
  [TextInputWithValidationType.Email]: {
    ...plain,
    autoComplete: 'email',
    textContentType: 'emailAddress',
    keyboardType: 'email-address',
  },
  [TextInputWithValidationType.FirstName]: { ...name, textContentType: 'givenName' },
  [TextInputWithValidationType.Surname]: { ...name, textContentType: 'familyName' },
  [TextInputWithValidationType.PhoneNumber]: {
    ...plain,
    autoComplete: 'tel',
    textContentType: 'telephoneNumber',
    keyboardType: 'number-pad',
  },
  [TextInputWithValidationType.Address]: {
    ...plain,
    autoCapitalize: 'words',
    autoComplete: 'street-address',
    textContentType: 'streetAddressLine1',
  },
  [TextInputWithValidationType.StreetNumber]: {
    ...plain,
    autoComplete: 'street-address',
    keyboardType: 'numbers-and-punctuation',
    maxLength: 16,
  },
  [TextInputWithValidationType.PostCode]: {
    ...plain,
    autoComplete: 'postal-code',
    textContentType: 'postalCode',
    keyboardType: 'numbers-and-punctuation',
    maxLength: 10,
  },
  [TextInputWithValidationType.City]: {
    ...plain,
    autoCapitalize: 'sentences',
    textContentType: 'addressCity',
    maxLength: 30,
  },
  [TextInputWithValidationType.DocumentNumber]: { ...plain, autoCapitalize: 'characters', maxLength: 50 },
};

export function getTextInputContentProps(type: TextInputWithValidationType): TextInputContentProps {
  return contentProps[type];
}

/**
 * "name" would put the whole name into both name fields, and "street-address" the whole address into the number. Of a
 * mere "password" browsers know nothing.
 */
const ownAutofill: Partial<Record<TextInputWithValidationType, TextInputContentProps['autoComplete']>> = {
  [TextInputWithValidationType.FirstName]: 'given-name',
  [TextInputWithValidationType.Surname]: 'family-name',
  [TextInputWithValidationType.StreetNumber]: 'off',
  [TextInputWithValidationType.Password]: 'current-password',
  [TextInputWithValidationType.NewPassword]: 'new-password',
};

/** The settings as a field hands them to its input. */
export function getInputSettings(type: TextInputWithValidationType): TextInputContentProps {
  const settings = getTextInputContentProps(type);
  return { ...settings, autoComplete: ownAutofill[type] ?? settings.autoComplete };
}
