import { useCallback, useEffect, useState } from 'react';
import { linkOpener } from '../../../platform/linkOpener';

/**
 * Gives what opens an address, and whether the device can. Where it can't, for instance call without a telephone,
 * nothing happens. The device is asked again when one of the watched values changes: what the address is made of.
 */
export function useUrlNavigation(
  address: string | undefined,
  watched: readonly unknown[] = [],
  opener: typeof linkOpener = linkOpener,
): [open: () => void, canOpen: boolean] {
  const [canOpen, setCanOpen] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    const keep = (answer: boolean) => isCurrent && setCanOpen(answer);
    if (address) {
      opener.canOpen(address).then(keep, () => keep(false));
    } else {
      keep(false);
    }
    return () => {
      isCurrent = false;
    };
  }, [address, opener, ...watched]);

  const open = useCallback(() => {
    if (address && canOpen) {
      opener.open(address).catch(() => undefined);
    }
  }, [address, canOpen, opener]);

  return [open, canOpen];
}
