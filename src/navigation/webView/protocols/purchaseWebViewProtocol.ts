import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { isRecord } from '../../../core/isRecord';
import { isPlatformData, type PlatformData, PlatformDataEvent } from '../contract/platformData';
import { trackPurchase } from './trackPurchase';
import { WebviewProtocol } from './webviewProtocol';

type PurchaseMessage = { platformData: unknown };

/** A page posts its data layer, or the JSON text of it. */
function readEntries(platformData: unknown): unknown[] {
  const entries: unknown = typeof platformData === 'string' ? JSON.parse(platformData) : platformData;
  return Array.isArray(entries) ? entries : [];
}

function findConversion(message: unknown): PlatformData | undefined {
  try {
    return readEntries(isRecord(message) ? message.platformData : undefined)
      .filter(isPlatformData)
      .find(({ event }) => event === PlatformDataEvent.Conversion);
  } catch {
    return undefined;
  }
}

/** For screens whose pages can end in a purchase: the new booking is tracked, then shows among the trips. */
export class PurchaseWebViewProtocol extends WebviewProtocol<PurchaseMessage> {
  constructor(
    private readonly track: (conversion: PlatformData) => Promise<void>,
    private readonly prefetch: () => unknown,
  ) {
    super();
  }

  protected shouldHandle(message: unknown): message is PurchaseMessage {
    return findConversion(message) !== undefined;
  }

  protected async handle(message: PurchaseMessage): Promise<void> {
    const conversion = findConversion(message);
    if (conversion) {
      await this.track(conversion);
      this.prefetch();
    }
  }
}

export const purchaseWebViewProtocol = new PurchaseWebViewProtocol(trackPurchase, () =>
  diContainer.get(ServiceKeys.PrefetchTrips)(),
);
