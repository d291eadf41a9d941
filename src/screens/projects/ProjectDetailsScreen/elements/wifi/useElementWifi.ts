import { useState } from 'react';
import { useOnReturn } from '../../../../../hooks/useOnReturn';
import { useT } from '../../../../../hooks/useT';
import { connectionType } from '../../../../../platform/network';
import { storage } from '../../../../../platform/storage';
import type { ProjectState } from '../../../../../reducers/project';
import { copy } from '../../../../../utils/copy';
import { logError } from '../../../../../utils/logError';
import { showSnackbar } from '../../../../../utils/snackbar';

type ElementWifiOptions = Pick<ProjectState, 'projectId' | 'wifiPassword'> & { isModal?: boolean };

/** Copies the password, and decides whether to show the prompt: only without Wi-Fi, and until it has been dismissed. */
export function useElementWifi({ projectId, wifiPassword, isModal = false }: ElementWifiOptions) {
  const t = useT();
  const [isVisible, setIsVisible] = useState(false);
  const MODAL_NAME = `MODAL_WIFI_PROJECT_1${projectId}`;

  const getModalStatus = async () => {
    const isOnWifi = (await connectionType()) === 'wifi';
    const wasDismissed = (await storage.getItem(MODAL_NAME)) !== null;
    setIsVisible(!isOnWifi && !wasDismissed);
  };
  // The page stays open between visits, e.g. at home and at the property.
  useOnReturn(() => {
    if (isModal && projectId) getModalStatus().catch(logError);
  });

  const hidePromptIndefinitely = () => {
    storage.setItem(MODAL_NAME, 'true').catch(logError);
    setIsVisible(false);
  };

  const handleCopyClipboard = async () => {
    if (!(await copy(wifiPassword ?? ''))) return;
    if (isModal) hidePromptIndefinitely();
    showSnackbar({
      type: 'success',
      message: t('ardenic.integration.passwordCopied'),
      isBottom: true,
      textButtonClose: t('ok').toUpperCase(),
    });
  };

  return { isVisible, MODAL_NAME, handleCopyClipboard, hidePromptIndefinitely };
}
