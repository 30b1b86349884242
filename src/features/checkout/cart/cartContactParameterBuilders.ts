import type { Address, Phone } from '../../../core/user/contactInfo';
import type { CheckoutContactInfo } from './checkoutContactInfo';

export class CartPhoneParameterBuilder {
  build(phone?: Phone) {
    return phone && { prefix: phone.prefix?.prefix, countryCode: phone.prefix?.code, number: phone.number };
  }
}

export class CartAddressParameterBuilder {
  build(address?: Address) {
    return {
      streetName: address?.streetName,
      streetNumber: address?.streetNumber,
      city: address?.city,
      postCode: address?.postCode,
      countryIsoCode: address?.country?.code,
    };
  }
}

export class CartCheckoutContactInfoParameterBuilder {
  constructor(
    private readonly phoneBuilder: CartPhoneParameterBuilder,
    private readonly addressBuilder: CartAddressParameterBuilder,
  ) {}

  build({ name, surname, email, isTraveller, phone, address }: CheckoutContactInfo) {
    return {
      name,
      surname,
      email,
      isTraveller,
      phone: this.phoneBuilder.build(phone),
      address: this.addressBuilder.build(address),
    };
  }
}
