import { type Address, ContactInfo, type Phone } from '../../../core/user/contactInfo';
import type { User } from '../../../core/user/user';

/** Who receives the booking's confirmation. */
export class CheckoutContactInfo extends ContactInfo {
  constructor(
    public name?: string,
    public surname?: string,
    email?: string,
    phone?: Phone,
    address?: Address,
    public isTraveller: boolean = true,
  ) {
    super(phone, address, email);
  }

  /** Phone and address are copies: the form edits them in place. */
  static from({ personalDetails, contactInfo }: Pick<User, 'personalDetails' | 'contactInfo'>) {
    return new CheckoutContactInfo(
      personalDetails.name,
      personalDetails.surname,
      contactInfo.email,
      contactInfo.phone?.clone(),
      contactInfo.address?.clone(),
    );
  }

  override clone(): CheckoutContactInfo {
    return new CheckoutContactInfo(
      this.name,
      this.surname,
      this.email,
      this.phone?.clone(),
      this.address?.clone(),
      this.isTraveller,
    );
  }
}
