import { BCButton } from '@brcv/brindlecove-shared-react';
import { Provider as StoreProvider } from 'react-redux';
import { UIWrapper } from '../../src/components/UIWrapper';
import { VersionNumber } from '../../src/components/VersionNumber';
import { GenericModalProvider } from '../../src/providers/GenericModalProvider';
import { store } from '../../src/reducers/store';
import { type SnackbarOptions, showSnackbar } from '../../src/utils/snackbar';
import { Sample } from '../Sample';

const snackbars: Record<string, SnackbarOptions> = {
  Failure: { message: 'Server error. Please, try again later.' },
  'Success, with an icon': { type: 'success', message: 'Copied to your clipboard', icon: 'circle-check-regular', textButtonClose: 'OK' },
  'Warning, long': {
    type: 'warning',
    message: 'The photo of the second bathroom was not uploaded, since there is no connection. It is sent as soon as there is one again.',
  },
  Info: { type: 'info', message: 'Your customer has read the message' },
};

export const AppWide = () => (
  <StoreProvider store={store}>
    <GenericModalProvider>
      <UIWrapper>
        <Sample title="Version: on the login form, on the last tab (five taps show the device's facts)">
          <VersionNumber />
          <VersionNumber detailed />
        </Sample>
        <Sample title="Messages at the top of the screen">
          {Object.entries(snackbars).map(([name, options]) => (
            <BCButton key={name} mb="2" onPress={() => showSnackbar(options)}>
              {name}
            </BCButton>
          ))}
        </Sample>
      </UIWrapper>
    </GenericModalProvider>
  </StoreProvider>
);
