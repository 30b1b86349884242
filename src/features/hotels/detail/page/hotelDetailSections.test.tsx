import '../../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../../testing/renderWithProviders';
import { TargetSizeType } from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { Resource } from '../../../../core/resource';
import { RootStack } from '../../../../navigation/rootStack';
import { adaptPromotionExpirationTime } from '../../cards/adaptHotelPromotions';
import type { HotelDetailDynamicData } from '../../hotelDetailRecords';
import { aStaticHotel } from '../hotelDetailBuilders';
import { HotelDetailDynamicInfoComponent } from '../sections/HotelDetailDynamicInfoComponent';
import { HotelDetailGalleryCarousel } from './HotelDetailGalleryCarousel';
import { HotelDetailPromotionBanner } from './HotelDetailPromotionBanner';

test('a sale can be booked by its last day, not by the midnight after it', async () => {
  const expirationTime = adaptPromotionExpirationTime('2030-03-05');
  await renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen name="HotelDetail">
          {() => (
            <HotelDetailPromotionBanner promotions={[{ promotionType: 'FLASH_SALES', expirationTime }]} />
          )}
        </RootStack.Screen>
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByTestId('HotelDetailPromotionBannerDescription')).toHaveTextContent(/by 5 March 2030/);
  expect(screen.getByTestId('PromotionTimer')).toBeOnTheScreen();
});

const showFacts = (dynamicData?: Partial<HotelDetailDynamicData>, isLoading = false) =>
  renderWithProviders(
    <HotelDetailDynamicInfoComponent
      resource={
        new Resource(
          {
            staticData: aStaticHotel(),
            dynamicData: dynamicData && {
              generalInfo: [],
              facilities: [],
              location: { address: 'Rome' },
              fullGallery: [],
              hasTrustYouReviews: false,
              ...dynamicData,
            },
          },
          isLoading,
        )
      }
      onAddressPress={jest.fn()}
      onGeneralInfoPress={jest.fn()}
      onPropertyFacilitiesPress={jest.fn()}
      onRetryPress={jest.fn()}
    />,
  );

test('says when to come and leave on the days of the stay, wherever the traveller is', async () => {
  await showFacts({ checkin: { from: '15:00' }, checkout: { to: '11:00' } });
  for (const text of ['Wed, 12 Jun', 'from 15:00', 'Sat, 15 Jun', 'until 11:00']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

test('keeps the place of what still loads, and leaves out what isn’t known', async () => {
  await showFacts(undefined, true);
  const hidden = { includeHiddenElements: true };
  expect(screen.getByTestId('HotelDetailAddressSectionSkeleton', hidden)).toBeOnTheScreen();
  await showFacts({ checkin: { from: '15:00' } });
  expect(screen.queryByText(/Rome|Check-in|General information/)).toBeNull();
});

test.each([
  [1, false],
  [42, true],
])('a gallery of %d pictures opens: %s', async (dynamicImageCount, isOpening) => {
  const onPress = jest.fn();
  await renderWithProviders(
    <HotelDetailGalleryCarousel
      gallery={['https://pictures.example/1.jpg', 'https://pictures.example/2.jpg']}
      targetSizeType={TargetSizeType.CARD}
      dynamicImageCount={dynamicImageCount}
      imagesHeight={180}
      isVelamaskHotel={false}
      velaMaskHotelImageSize="Regular"
      initialWidth={300}
      onPress={onPress}
    />,
  );
  const area = screen.queryByRole('button', { name: `Show all photos (${dynamicImageCount})` });
  expect(area !== null).toBe(isOpening);
  expect(screen.queryByText('1/42') !== null).toBe(isOpening);
  if (area) {
    await fireEvent(area, 'accessibilityTap');
    expect(onPress).toHaveBeenCalledTimes(1);
  }
});
