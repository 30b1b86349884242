/** An e-mail address of the account as it is shown. */
export class LinkedEmail {
  constructor(
    readonly address: string,
    readonly isPrimary: boolean,
    readonly isAwaitingConfirmation: boolean,
  ) {}
}
