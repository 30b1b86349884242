type PhoneNumberLibrary = typeof import('libphonenumber-js');

let library: PhoneNumberLibrary | undefined;

/** It is large: a form that asks for a phone number begins to load it when it opens. */
export async function loadPhoneNumberLibrary(): Promise<void> {
  library ??= await import('libphonenumber-js');
}

/** Nothing until it has arrived. */
export const getPhoneNumberLibrary = () => library;
