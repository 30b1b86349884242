import { Resource } from '../resource';
import type { TravelBuddy } from '../user/travelBuddy';
import type { User } from '../user/user';
import type { UserSubscription } from '../user/userSubscription';
import { createStore } from './createStore';

export type UserState = {
  /** Has data exactly while a traveller is signed in. */
  user: Resource<User>;
  /** The account's access token, without its "bearer" prefix. */
  authToken: Resource<string>;
  userSubscription?: UserSubscription;
  travelBuddies: TravelBuddy[];
};

const initialState: UserState = {
  user: new Resource(),
  authToken: new Resource(),
  userSubscription: undefined,
  travelBuddies: [],
};

export const userStore = createStore(initialState);
