import { isRecord } from '../../../../core/isRecord';
import { NetworkingClientErrorCodes } from '../../../../core/networking/client/networkingClientErrorCodes';
import type { NetworkingClientOptionsBuilder } from '../../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../../core/networking/client/networkingClientWithCache';
import { type RawResponse, readHeader } from '../../../../core/networking/client/reply';
import { NetworkingClientParameters } from '../../../../core/networking/endpoints/networkingClientParameter';
import { NetworkingClientService } from '../../../../core/networking/endpoints/networkingClientService';
import type { EncryptedAuthenticationTokenProvider } from '../../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import type { Base64Document } from '../../tripRecords';
import type { BookingOrderList } from '../bookingOrder';
import { expectReply, isBookingOrderList, isPdf } from './checkReply';
import { BookingNetworkingClientServiceProvider as Endpoints } from './endpoints';

const DocumentTitle = {
  BoardingPass: 'BoardingPass',
  TransferVoucher: 'TransferVoucher',
  LondonEyeTicket: 'LondonEyeTicket',
} as const;

const TRANSFER_VOUCHER_SERVICE = 'TransferVoucher';

type Client = Pick<NetworkingClientWithCache, 'get' | 'getFromUrl'>;
type OptionsBuilder = Pick<NetworkingClientOptionsBuilder, 'build' | 'buildForFileDownload'>;

/** Orders and their documents. */
export type BookingService = {
  /** Fails with the bare status. */
  getBookingById(orderId: number, skipCache?: boolean): Promise<BookingOrderList>;
  /** `path` is the `boardingPassDocUrl` of a passenger. */
  getBoardingPassBase64Data(path: string, skipCache?: boolean): Promise<Base64Document>;
  /** `address` is the `voucherLink` of a transfer. */
  getTransferVoucherBase64Data(address: string, skipCache?: boolean): Promise<Base64Document>;
  getLondonEyeTicketBase64Data(orderId: number, skipCache?: boolean): Promise<Base64Document>;
};

function toDocument(reply: RawResponse, title: string): Base64Document {
  if (typeof reply.data !== 'string' || !reply.data) {
    throw Object.assign(new Error('File not found'), { status: NetworkingClientErrorCodes.NotFound });
  }
  return { title: readHeader(reply, 'fileName') || title, rawData: reply.data };
}

function toStatus(failure: unknown): number {
  const status = isRecord(failure) ? failure.status : undefined;
  return typeof status === 'number' ? status : NetworkingClientErrorCodes.Unknown;
}

export class KestBackendBookingService implements BookingService {
  private token?: Promise<string | undefined>;

  constructor(
    private readonly client: Client,
    private readonly optionsBuilder: OptionsBuilder,
    private readonly tokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'get'>,
  ) {}

  async getBookingById(orderId: number, skipCache = false): Promise<BookingOrderList> {
    try {
      const token = await this.readToken();
      const options = {
        ...this.optionsBuilder.build(false, skipCache, false, token),
        isWorthKeeping: isBookingOrderList,
      };
      const query = [{ key: 'orderId', value: String(orderId) }];
      const reply = await this.client.get(Endpoints.BookingOrders(), [], query, options);
      return expectReply(reply, isBookingOrderList);
    } catch (failure) {
      throw toStatus(failure);
    }
  }

  async getBoardingPassBase64Data(path: string, skipCache = false): Promise<Base64Document> {
    const options = await this.buildForFile(skipCache);
    const parameters = [{ key: NetworkingClientParameters.ResourcePath, value: path }];
    const reply = await this.client.get(Endpoints.BoardingPasses(), parameters, [], options);
    return toDocument(reply, DocumentTitle.BoardingPass);
  }

  async getTransferVoucherBase64Data(address: string, skipCache = false): Promise<Base64Document> {
    const options = await this.buildForFile(skipCache);
    const { EXPIRATION_TWO_YEARS } = NetworkingClientService;
    const reply = await this.client.getFromUrl(
      address,
      TRANSFER_VOUCHER_SERVICE,
      options,
      EXPIRATION_TWO_YEARS,
    );
    return toDocument(reply, DocumentTitle.TransferVoucher);
  }

  async getLondonEyeTicketBase64Data(orderId: number, skipCache = false): Promise<Base64Document> {
    const options = await this.buildForFile(skipCache);
    const parameters = [{ key: '{orderId}', value: String(orderId) }];
    const reply = await this.client.get(Endpoints.LondonEyeTicket(), parameters, [], options);
    return toDocument(reply, DocumentTitle.LondonEyeTicket);
  }

  /** Decrypting it takes as long as an order does: orders asked for at once share it. */
  private readToken(): Promise<string | undefined> {
    this.token ??= this.tokenProvider.get().finally(() => {
      this.token = undefined;
    });
    return this.token;
  }

  private async buildForFile(skipCache: boolean) {
    const token = await this.readToken();
    return {
      ...this.optionsBuilder.buildForFileDownload(false, skipCache, token),
      isWorthKeeping: isPdf,
    };
  }
}

/** For developers: all orders come in one list, and every document is the same file. No token goes there. */
export class MockedBookingService implements BookingService {
  constructor(
    private readonly client: Pick<Client, 'get'>,
    private readonly optionsBuilder: OptionsBuilder,
  ) {}

  async getBookingById(orderId: number, skipCache = false): Promise<BookingOrderList> {
    try {
      const options = {
        ...this.optionsBuilder.build(false, skipCache, false),
        isWorthKeeping: isBookingOrderList,
      };
      const endpoint = Endpoints.BookingOrdersPostmanMockedResponse();
      const { data } = expectReply(await this.client.get(endpoint, [], [], options), isBookingOrderList);
      const order = data.orders.find((candidate) => candidate.orderId === orderId);
      if (!order) {
        throw { status: NetworkingClientErrorCodes.NotFound };
      }
      return { data: { orders: [order], numberOfOrders: 1 } };
    } catch (failure) {
      throw toStatus(failure);
    }
  }

  getBoardingPassBase64Data(path: string, skipCache = false): Promise<Base64Document> {
    return this.getDocument(
      DocumentTitle.BoardingPass,
      skipCache,
      NetworkingClientParameters.ResourcePath,
      path,
    );
  }

  getTransferVoucherBase64Data(_address: string, skipCache = false): Promise<Base64Document> {
    return this.getDocument(DocumentTitle.TransferVoucher, skipCache);
  }

  getLondonEyeTicketBase64Data(orderId: number, skipCache = false): Promise<Base64Document> {
    return this.getDocument(DocumentTitle.LondonEyeTicket, skipCache, '{orderId}', String(orderId));
  }

  /** The path has no placeholder: a parameter only keeps the documents apart on the device. */
  private async getDocument(
    title: string,
    skipCache: boolean,
    key?: string,
    value = '',
  ): Promise<Base64Document> {
    const options = {
      ...this.optionsBuilder.buildForFileDownload(false, skipCache),
      isWorthKeeping: isPdf,
    };
    const parameters = key ? [{ key, value }] : [];
    return toDocument(await this.client.get(Endpoints.PostmanMockDocument(), parameters, [], options), title);
  }
}
