import type { LinkParameters } from './linkPathTypesKeys';

/** One way to carry a link out. Every handler that accepts a link gets it. */
export type LinkHandler = {
  shouldHandle: (address: string) => boolean;
  handle: (address: string, params?: LinkParameters) => Promise<void>;
};

/** A link of a form that its handler doesn't know. */
export class DeepLinkError extends Error {
  constructor(
    message: string,
    /** The unknown piece of the link. */
    readonly data: string,
  ) {
    super(message);
  }

  static unknown(data: string): DeepLinkError {
    return new DeepLinkError(`Unknown url: ${data}`, data);
  }
}
