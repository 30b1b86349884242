import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular';
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold';
import { Ubuntu_400Regular } from '@expo-google-fonts/ubuntu/400Regular';
import { Ubuntu_400Regular_Italic } from '@expo-google-fonts/ubuntu/400Regular_Italic';
import { Ubuntu_700Bold } from '@expo-google-fonts/ubuntu/700Bold';
import { loadAsync } from 'expo-font';
import { FontFamily } from '../ui/tokens/fonts';

/** Registers the font files; the first screen waits for it behind the splash picture. */
export function loadFonts(): Promise<void> {
  return loadAsync({
    [FontFamily.ubuntuRegular]: Ubuntu_400Regular,
    [FontFamily.ubuntuRegularItalic]: Ubuntu_400Regular_Italic,
    [FontFamily.ubuntuBold]: Ubuntu_700Bold,
    [FontFamily.openSansRegular]: OpenSans_400Regular,
    [FontFamily.openSansBold]: OpenSans_700Bold,
  });
}
