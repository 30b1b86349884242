import { TemplateCardScreen } from '../../components/layout/TemplateCardScreen';
import { FullScreenLoader } from '../../components/loaders/FullScreenLoader';
import { OpaqueLoader } from '../../components/loaders/OpaqueLoader';
import { RandomMessageOverlayLoader } from '../../components/loaders/RandomMessageOverlayLoader';
import { RandomMessageType } from '../../components/loaders/randomMessages';
import { ErrorControlledView } from '../../components/states/ErrorControlledView';
import { ErrorScreen } from '../../components/states/ErrorScreen';
import { GenericOfflineErrorScreen } from '../../components/states/GenericOfflineErrorScreen';
import { SpinnerControlledView } from '../../components/states/SpinnerControlledView';
import { GalleryScreenFrame } from '../GalleryScreenFrame';
import { GallerySection } from '../GallerySection';

export function StatesSection() {
  return (
    <GallerySection title="States">
      <GalleryScreenFrame height={160}>
        <FullScreenLoader />
      </GalleryScreenFrame>
      <GalleryScreenFrame height={240}>
        <RandomMessageOverlayLoader type={RandomMessageType.Flights} />
      </GalleryScreenFrame>
      <GalleryScreenFrame height={160}>
        <SpinnerControlledView resource={{ isLoading: true }} loadingMessage="Loading your trips">
          {null}
        </SpinnerControlledView>
      </GalleryScreenFrame>
      <GalleryScreenFrame>
        <ErrorControlledView />
      </GalleryScreenFrame>
      <GalleryScreenFrame>
        <GenericOfflineErrorScreen />
      </GalleryScreenFrame>
      <GalleryScreenFrame>
        <ErrorScreen
          image="flightNoResults"
          title="Your flight search looks a bit deserted"
          body="But never mind, try changing your dates or choice of airport."
          ctaTitleKey="mobile_app.general.error.retry.cta"
        />
      </GalleryScreenFrame>
      <GalleryScreenFrame height={180}>
        <TemplateCardScreen>{['First card', 'Second card']}</TemplateCardScreen>
        <OpaqueLoader />
      </GalleryScreenFrame>
    </GallerySection>
  );
}
