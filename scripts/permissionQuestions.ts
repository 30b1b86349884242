import { type Language, Languages } from '../src/localization/languages';

type Purpose = 'calendar' | 'tracking' | 'location' | 'photos';

/** What iOS says when it asks for a permission. It needs a text in the app's default language, English, too. */
export const permissionQuestions: Partial<Record<Language, Record<Purpose, string>>> = {
  [Languages.en]: {
    calendar: 'The app adds the trips that you choose to your calendar.',
    tracking: 'With your permission we show you offers that suit you, in other apps too.',
    location: 'The map can show where you are.',
    photos: 'You can keep documents of your trips among your photos.',
  },
  [Languages.de]: {
    calendar: 'Die App trägt Reisen, die Sie auswählen, in Ihren Kalender ein.',
    tracking: 'Mit Ihrer Erlaubnis zeigen wir Ihnen passende Angebote, auch in anderen Apps.',
    location: 'Die Karte kann zeigen, wo Sie sind.',
    photos: 'Sie können Reiseunterlagen bei Ihren Fotos ablegen.',
  },
  [Languages.fr]: {
    calendar: 'L’app ajoute à votre calendrier les voyages que vous choisissez.',
    tracking:
      'Avec votre accord, nous vous montrons des offres qui vous correspondent, y compris dans d’autres apps.',
    location: 'La carte peut montrer où vous êtes.',
    photos: 'Vous pouvez conserver vos documents de voyage parmi vos photos.',
  },
  [Languages.it]: {
    calendar: 'L’app aggiunge al tuo calendario i viaggi che scegli.',
    tracking: 'Con il tuo permesso ti mostriamo offerte adatte a te, anche in altre app.',
    location: 'La mappa può mostrare dove ti trovi.',
    photos: 'Puoi conservare i documenti di viaggio tra le tue foto.',
  },
};

/** The same by the names that iOS gives them. */
export const namePurposes = (
  { calendar, tracking, location, photos }: Record<Purpose, string>,
  isTracking: boolean,
) => ({
  NSCalendarsUsageDescription: calendar,
  NSCalendarsFullAccessUsageDescription: calendar,
  NSLocationWhenInUseUsageDescription: location,
  NSPhotoLibraryUsageDescription: photos,
  ...(isTracking && { NSUserTrackingUsageDescription: tracking }),
});
