import { useEffect, useEffectEvent, useState } from 'react';
import { Dimensions } from 'react-native';
import { useT } from '../../hooks/useT';
import { device } from '../../platform/device';
import { connectionType } from '../../platform/network';
import { permissions } from '../../platform/permissions';
import { useAppSelector } from '../../reducers/store';
import { copy } from '../../utils/copy';
import { dayjs } from '../../utils/date';
import { getAppVersion } from '../../utils/getAppVersion';
import { getDeviceId } from '../../utils/getDeviceId';
import { logError } from '../../utils/logError';
import { showSnackbar } from '../../utils/snackbar';

type DeviceInformation = { label: string; value: string };

type Account = { email?: string | null; expoPushToken?: string | null };

/** Collects the device details whenever the dialog opens, and copies them to the clipboard. */
export function useVersionNumber({ showModal, handleCloseModal }: { showModal: boolean; handleCloseModal: () => void }) {
  const t = useT();
  const email = useAppSelector(({ contractor }) => contractor.email);
  const expoPushToken = useAppSelector(({ contractor }) => contractor.expoPushToken);
  const [deviceInformations, setDeviceInformations] = useState<DeviceInformation[]>([]);

  const gather = useEffectEvent(() => {
    gatherInformation({ email, expoPushToken }).then(setDeviceInformations, logError);
  });
  useEffect(() => {
    if (showModal) gather();
  }, [showModal]);

  const handleCopyClipboard = async () => {
    if (!(await copy(deviceInformations.map(({ label, value }) => `${label}: ${value}`).join('\n')))) return;
    showSnackbar({
      type: 'success',
      message: t('copiedToClipboardModal.successMessages'),
      isBottom: true,
      textButtonClose: t('ok').toUpperCase(),
    });
    handleCloseModal();
  };

  return { deviceInformations, handleCopyClipboard };
}

async function gatherInformation({ email, expoPushToken }: Account): Promise<DeviceInformation[]> {
  const { locale, timeZone } = Intl.DateTimeFormat().resolvedOptions();
  const { width, height } = Dimensions.get('window');
  const facts = {
    Email: email ?? '',
    'Device Model': device.modelName,
    'App Version': getAppVersion(),
    'Connection Type': await connectionType(),
    'Current Day - Hour - Timezone': dayjs().format('YYYY-MM-DD HH:mm:ss Z z'),
    Language: locale,
    Region: timeZone,
    // Shortened, because the whole id and the e-mail address are enough to open the session again.
    'Device ID': (await getDeviceId()).slice(-6),
    ExpoToken: expoPushToken ?? null,
    'Screen Size': `${width}x${height}`,
    'Camera Permission': await permissions.camera.status(),
    'Image Picker Permission': await permissions.photoLibrary.status(),
    'Notification Permission': await permissions.notifications.status(),
    'Location Permission': await permissions.location.status(),
  };
  return Object.entries(facts).map(([label, value]) => ({ label, value: String(value) }));
}
