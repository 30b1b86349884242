export class Country {
  constructor(
    /** In the language that was displayed when the record was built. */
    public name: string,
    /** Two letters, as in the country tables. */
    public code: string,
    public flagUrl: string,
  ) {}

  clone(): Country {
    return new Country(this.name, this.code, this.flagUrl);
  }
}

export class PhonePrefix {
  constructor(
    /** With a leading "+". */
    public prefix: string,
    /** Code of the country that the prefix was taken from. Empty, as the flag, for one that the app doesn't know. */
    public code: string,
    public flagUrl: string,
  ) {}

  clone(): PhonePrefix {
    return new PhonePrefix(this.prefix, this.code, this.flagUrl);
  }
}

export class Phone {
  constructor(
    public prefix?: PhonePrefix,
    public number?: string,
  ) {}

  clone(): Phone {
    return new Phone(this.prefix?.clone(), this.number);
  }
}

export class Address {
  constructor(
    public streetName?: string,
    public streetNumber?: string,
    public postCode?: string,
    public city?: string,
    public country?: Country,
  ) {}

  clone(): Address {
    return new Address(this.streetName, this.streetNumber, this.postCode, this.city, this.country?.clone());
  }
}

export class ContactInfo {
  constructor(
    public phone?: Phone,
    public address?: Address,
    public email?: string,
  ) {}

  clone(): ContactInfo {
    return new ContactInfo(this.phone?.clone(), this.address?.clone(), this.email);
  }
}
