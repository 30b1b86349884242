import { useState } from 'react';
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
const signIn = () => void authenticate(AuthenticateTrackingScreen.Favourites, Auth0Screen.LogIn);

/** The heart of a hotel. Favourites need an account, so it asks for the sign-in first and then keeps its word. */
export function FavouritesButtonContainer({
  isFavourite,
  productId,
  hotelName,
  onFavouritePress,
}: FavouritesButtonContainerProps) {
  const isActive = useFeatureFlag(FeatureFlagKey.Favourites);
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  // A list may give the heart another hotel while the traveller signs in.
  const [pressedId, setPressedId] = useState(productId);
  if (!isActive) {
    return null;
  }

  const press = () => {
    if (isSignedIn()) {
      onFavouritePress?.(productId);
    } else {
      setPressedId(productId);
      setIsSheetVisible(true);
    }
  };
  const keepWord = () => {
    setIsSheetVisible(false);
    replayFavouritePress(() => onFavouritePress?.(pressedId));
  };

  return (
    <>
      <FavouritesButton hotelName={hotelName} isFavourite={isFavourite} onFavouritePress={press} />
      <FavouritesHotelsSignInModal
        isVisible={isSheetVisible}
        onConfirm={signIn}
        onSignedIn={keepWord}
        onCancel={() => setIsSheetVisible(false)}
      />
    </>
  );
}
