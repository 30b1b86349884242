import { useEffect, useEffectEvent } from 'react';
import { links } from '../../platform/links';
import { getInitialLink } from './getInitialLink';
import { handleExternalLink } from './handleExternalLink';

/**
 * Carries out the link that launched the app, then those that reach it while it runs. Without a launching link it
 * calls back: the traveller opened the app for itself.
 */
export function useExternalLinks(onOrdinaryStart: () => void = () => undefined): void {
  const startOrdinarily = useEffectEvent(onOrdinaryStart);

  useEffect(() => {
    const openInitialLink = async () => {
      const link = await getInitialLink();
      if (link) {
        await handleExternalLink(link);
      } else {
        startOrdinarily();
      }
    };
    void openInitialLink();
    return links.subscribe((address) => void handleExternalLink(address));
  }, []);
}
