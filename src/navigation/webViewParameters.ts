import type { SearchProductType } from '../features/search/model/searchVocabulary';
import type { CallCenterProductType } from './callCenterProductType';

export const WebViewAuthRequirement = {
  /** The page is not opened without a valid login. */
  Authenticated: 'Authenticated',
  /** The stored login is not even read. */
  NotAuthenticated: 'NotAuthenticated',
  AuthenticationOptional: 'AuthenticationOptional',
} as const;
export type WebViewAuthRequirement = (typeof WebViewAuthRequirement)[keyof typeof WebViewAuthRequirement];

/** The address that ends a flow of web pages, and what happens then. */
export class CloseUrlParameters {
  constructor(
    readonly urlPartialPath: string,
    readonly trackingEventName: string | undefined,
    readonly searchCategory: SearchProductType,
    readonly onCloseUrlReached: () => void = () => undefined,
  ) {}
}

/** A web page as a screen opens it. It holds a function and is never stored. */
export class WebViewParameters {
  constructor(
    readonly initialUrl: string,
    readonly title: string,
    readonly manageConsents: boolean,
    readonly customScript: string | null,
    readonly closeUrlParameters: CloseUrlParameters | null,
    readonly callCenterProductType: CallCenterProductType | null,
    readonly authRequirement: WebViewAuthRequirement,
  ) {}
}
