import { useState } from 'react';
import { useCloseScreen } from '../../hooks/useCloseScreen';
import { redirectToLink } from '../../services/magicLinks';
import { askToRefresh } from '../../utils/askToRefresh';
import { deviceEvents } from '../../utils/deviceEvents';

/** Opens the web page where the cleaner completes a requirement. Afterwards, reloads the requirements and closes the screen. */
export function useRequirementPage(page: string, delay: number) {
  const close = useCloseScreen();
  const [isOpening, setIsOpening] = useState(false);

  const afterOpeningLink = async () => {
    setIsOpening(false);
    await askToRefresh(delay);
    deviceEvents.emit('ReloadRequirements');
    close();
  };
  const open = () =>
    redirectToLink(
      page,
      false,
      afterOpeningLink,
      () => setIsOpening(true),
      undefined,
      () => setIsOpening(false),
    );

  return { isOpening, open };
}
