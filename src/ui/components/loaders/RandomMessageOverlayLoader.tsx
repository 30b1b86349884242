import { MessageOverlayLoader } from './MessageOverlayLoader';
import { getRandomMessageKeyToDisplay, type RandomMessageType } from './randomMessages';

type RandomMessageOverlayLoaderProps = { type: RandomMessageType; backgroundColor?: string };

/** Draws a message by lot, anew whenever its owner renders it. */
export function RandomMessageOverlayLoader({ type, backgroundColor }: RandomMessageOverlayLoaderProps) {
  return (
    <MessageOverlayLoader messageKey={getRandomMessageKeyToDisplay(type)} backgroundColor={backgroundColor} />
  );
}
