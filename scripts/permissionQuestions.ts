import { type Language, Languages } from '../src/localization/languages';

type Purpose = 'calendar' | 'tracking' | 'location' | 'photos' | 'camera' | 'microphone';

/** What iOS says when it asks for a permission. It needs a text in the app's default language, English, too. */
export const permissionQuestions = {
  [Languages.en]: {
    calendar: 'The app adds the trips that you choose to your calendar.',
    tracking: 'With your permission we show you offers that suit you, in other apps too.',
    location: 'The map can show where you are.',
    photos: 'You can keep documents of your trips among your photos.',
    camera: 'You can send photos and videos to our customer service.',
    microphone: 'Your videos for our customer service can have sound.',
  },
  [Languages.de]: {
    calendar: 'Die App trägt Reisen, die Sie auswählen, in Ihren Kalender ein.',
    tracking: 'Mit Ihrer Erlaubnis zeigen wir Ihnen passende Angebote, auch in anderen Apps.',
    location: 'Die Karte kann zeigen, wo Sie sind.',
    photos: 'Sie können Reiseunterlagen bei Ihren Fotos ablegen.',
    camera: 'Sie können unserem Kundenservice Fotos und Videos schicken.',
    microphone: 'Ihre Videos für unseren Kundenservice können Ton haben.',
  },
  [Languages.fr]: {
    calendar: 'L’app ajoute à votre calendrier les voyages que vous choisissez.',
    tracking:
      'Avec votre accord, nous vous montrons des offres qui vous correspondent, y compris dans d’autres apps.',
    location: 'La carte peut montrer où vous êtes.',
    photos: 'Vous pouvez conserver vos documents de voyage parmi vos photos.',
    camera: 'Vous pouvez envoyer des photos et des vidéos à notre service client.',
    microphone: 'Vos vidéos pour notre service client peuvent avoir du son.',
  },
  [Languages.it]: {
    calendar: 'L’app aggiunge al tuo calendario i viaggi che scegli.',
    tracking: 'Con il tuo permesso ti mostriamo offerte adatte a te, anche in altre app.',
    location: 'La mappa può mostrare dove ti trovi.',
    photos: 'Puoi conservare i documenti di viaggio tra le tue foto.',
    camera: 'Puoi inviare foto e video al nostro servizio clienti.',
    microphone: 'I tuoi video per il nostro servizio clienti possono avere l’audio.',
  },
} satisfies Partial<Record<Language, Record<Purpose, string>>>;

/**
 * The same by the names that iOS gives them. The app itself asks for calendar and tracking only. But Apple wants a text
 * for what the libraries of map and PDF could do, and a web page that offers to save a picture or to take one would end
 * the app.
 */
export const namePurposes = (
  { calendar, tracking, location, photos, camera, microphone }: Record<Purpose, string>,
  isTracking: boolean,
) => ({
  NSCalendarsUsageDescription: calendar,
  NSCalendarsFullAccessUsageDescription: calendar,
  NSLocationWhenInUseUsageDescription: location,
  NSLocationAlwaysAndWhenInUseUsageDescription: location,
  NSPhotoLibraryUsageDescription: photos,
  NSPhotoLibraryAddUsageDescription: photos,
  NSCameraUsageDescription: camera,
  NSMicrophoneUsageDescription: microphone,
  ...(isTracking && { NSUserTrackingUsageDescription: tracking }),
});
