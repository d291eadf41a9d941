/*
 * Nests the app's providers in one tree and sets the theme. The order matters, because a provider
 * finds only the contexts around it. `NotificationProvider` and `InformationPromptProvider` use
 * the Redux store, so they must stay inside `StoreProvider`; `UIWrapper` renders the dialog, so it
 * must stay inside `GenericModalProvider`. An error boundary catches only rendering errors from
 * below it, which leaves out the store, the chat key and the theme. The store and the query client
 * are imported rather than created here, so mounting the tree again keeps their data.
 */
import { GestureRoot } from '@brcv/brindlecove-shared-react/GestureRoot';
import { type ThemeOverrides, ThemeWrapper } from '@brcv/brindlecove-shared-react/theme';
import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { UIWrapper } from '../components/UIWrapper';
import { windowMetrics } from '../platform/windowMetrics';
import { store } from '../reducers/store';
import { queryClient } from '../utils/queryClient';
import { themeColors } from '../utils/themeColors';
import { AdminSessionProvider } from './AdminSessionProvider';
import { AnalyticsProvider } from './AnalyticsProvider';
import { BRCVChatProvider } from './BRCVChatProvider';
import { ComponentModalsContextProvider } from './ComponentModalsContextProvider';
import { ErrorBoundary } from './ErrorBoundary';
import { ExperimentsProvider } from './ExperimentsProvider';
import { GenericModalProvider } from './GenericModalProvider';
import { GlobalChatProvider } from './GlobalChatProvider';
import { HardwareAuthProvider } from './HardwareAuthProvider';
import { ImageDownloadProvider } from './ImageDownloadProvider';
import { InformationPromptProvider } from './InformationPromptProvider';
import { NotificationProvider } from './NotificationProvider';
import { RenameAnnouncementBannerProvider } from './RenameAnnouncementBannerProvider';
import { SnackbarProvider } from './SnackbarProvider';
import { WebsocketContext } from './WebsocketContext';

/**
 * Gives fill and border the same colour, so that the border of a filled button can't be seen:
 * `button('#2298AC')` sets both to '#2298AC'.
 */
const button = (color: string) => ({ backgroundColor: color, borderColor: color });

/**
 * Some colours appear twice and must be changed together: '#2298AC' as `main` and as the primary
 * button, '#29C2AF' as `lightGreen` and as the secondary one, and '#4952a9' in both rotamint
 * buttons. The outlined button can't use `button`, since its white fill differs from its border.
 * The object is created outside the component, so each render passes the same one and the theme
 * doesn't look changed.
 */
const theme: ThemeOverrides = {
  colors: { main: '#2298AC', lightGreen: '#29C2AF', info: '#408FE5' },
  buttons: {
    primary: button('#2298AC'),
    secondary: button('#29C2AF'),
    rotamint: button('#4952a9'),
    ardenic: button(themeColors.ardenic.purple),
    ardenicPink: button(themeColors.ardenic.pink),
    rotamintOutlined: { backgroundColor: 'white', borderColor: '#4952a9', borderWidth: 2 },
  },
};

/** All context providers of the app. Each can use those around it. */
export const Providers = ({ children }: { children: ReactNode }) => (
  <ExperimentsProvider>
    <AnalyticsProvider>
      <StoreProvider store={store}>
        <GestureRoot style={styles.fill}>
          <GlobalChatProvider>
            <ThemeWrapper theme={theme}>
              <ErrorBoundary>
                <QueryClientProvider client={queryClient}>
                  <WebsocketContext>
                    <GenericModalProvider>
                      <SafeAreaProvider initialMetrics={windowMetrics}>
                        <SnackbarProvider>
                          <NotificationProvider>
                            <UIWrapper>
                              <InformationPromptProvider>
                                <RenameAnnouncementBannerProvider>
                                  <ComponentModalsContextProvider>
                                    <AdminSessionProvider>
                                      <HardwareAuthProvider>
                                        <BRCVChatProvider>
                                          <ImageDownloadProvider>{children}</ImageDownloadProvider>
                                        </BRCVChatProvider>
                                      </HardwareAuthProvider>
                                    </AdminSessionProvider>
                                  </ComponentModalsContextProvider>
                                </RenameAnnouncementBannerProvider>
                              </InformationPromptProvider>
                            </UIWrapper>
                          </NotificationProvider>
                        </SnackbarProvider>
                      </SafeAreaProvider>
                    </GenericModalProvider>
                  </WebsocketContext>
                </QueryClientProvider>
              </ErrorBoundary>
            </ThemeWrapper>
          </GlobalChatProvider>
        </GestureRoot>
      </StoreProvider>
    </AnalyticsProvider>
  </ExperimentsProvider>
);

/**
 * In React Native, a view without `flex: 1` is only as high as its content, and the screens inside
 * could then not fill the display. It may stand below `Providers`, which reads it only when
 * rendering.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
