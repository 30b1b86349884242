export class ValidatorUtility {
  static validateNotEmptyString(value: unknown): boolean {
    return typeof value === 'string' && value.length > 0;
  }

  /** 0, false and the empty text are values. */
  static validateNotEmptyValue(value: unknown): boolean {
    return value !== null && value !== undefined;
  }
}

const emailAddress =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;

export class AccountEmailValidator {
  /** Whether the whole text has the form of an e-mail address. */
  validate(text: string | null | undefined): boolean {
    return typeof text === 'string' && emailAddress.test(text);
  }
}
