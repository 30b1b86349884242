import { AlertBox } from '../../components/alerts/AlertBox';
import { AlertHeaderSize, AlertType } from '../../components/alerts/alertType';
import { InfoBox } from '../../components/alerts/InfoBox';
import { LoadFailureAlert } from '../../components/alerts/LoadFailureAlert';
import { GallerySection } from '../GallerySection';

const doNothing = () => undefined;
const body =
  'Check in with the airline that flies. It opens two days before the departure and closes an hour before it. Keep your passport at hand.';

export function AlertsSection() {
  return (
    <GallerySection title="Alerts">
      <AlertBox type={AlertType.error} body="Children under two travel on an adult's lap." />
      <AlertBox
        type={AlertType.informative}
        title="Check-in"
        body={body}
        ctaKey="mobile_app.general.error.retry.cta"
        ctaOnPress={doNothing}
      />
      <AlertBox
        type={AlertType.informativeError}
        title="Check-in"
        body={body}
        collapsible
        collapsedBodyLines={2}
      />
      <AlertBox
        type={AlertType.generic}
        headerSize={AlertHeaderSize.Big}
        title="A longer title that needs more than one line on a small phone"
        body={body}
        borderless={false}
        collapsible
        isInitiallyCollapsed={false}
        ctaKey="mobile_app.general.error.retry.cta"
        ctaAsButton={false}
        ctaOnPress={doNothing}
      />
      <LoadFailureAlert onRetryPress={doNothing} />
      <InfoBox text="Your bags are checked through to the last airport." />
      <InfoBox text="Your bags are checked through to the last airport." informative />
      <InfoBox text="You change airports: plan time for the way between them." warning borderless />
    </GallerySection>
  );
}
