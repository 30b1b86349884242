import { Languages } from './languages';
import { LocalizedStrings } from './localizedStrings';

/** A label as a part of a longer text. German writes its nouns with a capital everywhere. */
export function lowerCaseInSentence(text: string): string {
  return LocalizedStrings.getLanguage() === Languages.de ? text : text.toLowerCase();
}
