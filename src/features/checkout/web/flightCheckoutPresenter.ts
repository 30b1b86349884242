import { flightErrorParser } from '../../flights/actions/flightErrorParser';
import type { CheckoutFlight } from '../../flights/checkoutFlight';
import { FlightError } from '../../flights/flightError';
import type { AviqorFlightCheckoutService } from './aviqorFlightCheckoutService';

type FlightCheckoutView = {
  showWebview: (address: string) => void;
  showError: (error: FlightError) => void;
};

export class FlightCheckoutPresenter {
  constructor(
    private readonly view: FlightCheckoutView,
    private readonly flightCheckoutService: Pick<AviqorFlightCheckoutService, 'shopping'>,
  ) {}

  async getInitialUrl(searchId: string, flight: CheckoutFlight, priceType: string): Promise<void> {
    try {
      this.view.showWebview(await this.flightCheckoutService.shopping(searchId, flight, priceType));
    } catch (failure) {
      this.onError(failure);
    }
  }

  onError(failure: unknown): void {
    this.view.showError(flightErrorParser(failure) ?? FlightError.GENERIC_ERROR);
  }
}
