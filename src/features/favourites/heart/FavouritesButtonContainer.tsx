import { useRef, useState } from 'react';
import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import { useFeatureFlag } from '../../../core/config/featureFlags/useFeatureFlag';
import { userStore } from '../../../core/stores/userStore';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { replayFavouritePress } from '../useHotelFavouritePress';
import { FavouritesButton } from './FavouritesButton';
import { FavouritesHotelsSignInModal } from './FavouritesHotelsSignInModal';

export type FavouritesButtonContainerProps = {
  isFavourite: boolean;
  /** The hotel's id. */
  productId: number;
  hotelName: string;
  /** What `useHotelFavouritePress` gives. */
  onFavouritePress?: (productId: number) => void;
};

const isSignedIn = () => userStore.getState().user.hasData();

/** The heart of a hotel. Favourites need an account, so it asks for the sign-in first and then keeps its word. */
export function FavouritesButtonContainer({
  isFavourite,
  productId,
  hotelName,
  onFavouritePress,
}: FavouritesButtonContainerProps) {
  const isActive = useFeatureFlag(FeatureFlagKey.Favourites);
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  /** The hotel whose press waits for a sign-in. A list may give the heart another one meanwhile. */
  const waitingId = useRef<number>(undefined);
  if (!isActive) {
    return null;
  }

  const press = () => {
    if (isSignedIn()) {
      onFavouritePress?.(productId);
    } else {
      waitingId.current = productId;
      setIsSheetVisible(true);
    }
  };
  const takeWaiting = () => {
    const hotelId = waitingId.current;
    waitingId.current = undefined;
    return hotelId;
  };
  const keepWord = (hotelId?: number) => {
    if (hotelId !== undefined) {
      setIsSheetVisible(false);
      replayFavouritePress(() => onFavouritePress?.(hotelId));
    }
  };
  const signIn = async () => {
    // In the browser the traveller may close the sheet, or press another heart, while the provider's page is open.
    const hotelId = takeWaiting();
    const hasSucceeded = await authenticate(AuthenticateTrackingScreen.Favourites, Auth0Screen.LogIn);
    // The account may still be out of reach: then nobody is signed in.
    if (hasSucceeded && isSignedIn()) {
      keepWord(hotelId);
    } else {
      waitingId.current ??= hotelId;
    }
  };

  return (
    <>
      <FavouritesButton hotelName={hotelName} isFavourite={isFavourite} onFavouritePress={press} />
      <FavouritesHotelsSignInModal
        isVisible={isSheetVisible}
        onConfirm={() => void signIn()}
        onSignedIn={() => keepWord(takeWaiting())}
        onCancel={() => setIsSheetVisible(false)}
      />
    </>
  );
}
