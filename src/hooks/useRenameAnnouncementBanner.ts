import { useNavigation } from '@react-navigation/native';
import { createContext, useContext } from 'react';
import { storage } from '../platform/storage';
import { hiddenFlagKey } from '../utils/hiddenFlags';
import { logError } from '../utils/logError';
import { useAppState } from './useAppState';
import { useMountEffect } from './useMountEffect';

type RenameAnnouncementBannerContextValue = {
  isBannerVisibleHome: boolean;
  isBannerVisibleLogin: boolean;
  setIsBannerVisibleHome: (visible: boolean) => void;
  setIsBannerVisibleLogin: (visible: boolean) => void;
};

export const RenameAnnouncementBannerContext = createContext<RenameAnnouncementBannerContextValue>({
  isBannerVisibleHome: false,
  isBannerVisibleLogin: false,
  setIsBannerVisibleHome: () => {},
  setIsBannerVisibleLogin: () => {},
});

/** By the first route of the navigator that shows the banner. */
const banners = {
  HomeScreen: {
    key: hiddenFlagKey('renameAnnouncementHome'),
    lastDay: '2023-02-09T00:00:00.000Z',
    set: 'setIsBannerVisibleHome',
  },
  AuthLoader: {
    key: hiddenFlagKey('renameAnnouncementLogin'),
    lastDay: '2023-02-16T00:00:00.000Z',
    set: 'setIsBannerVisibleLogin',
  },
} as const;

/**
 * Decides whether the calling screen may show the banner about the app's new name. No screen uses it: both banners ended in February 2023.
 */
export function useRenameAnnouncementBanner() {
  const context = useContext(RenameAnnouncementBannerContext);
  const route = useNavigation().getState()?.routes[0]?.name;
  const banner = route === 'HomeScreen' || route === 'AuthLoader' ? banners[route] : undefined;

  const decide = async ({ key, lastDay, set }: NonNullable<typeof banner>) => {
    // Unlike other "hide_" flags, these are "true" as long as the banner may be shown.
    const mayShow = (await storage.getItem(key)) !== 'false' && Date.now() <= Date.parse(lastDay);
    if (mayShow) await storage.setItem(key, 'true');
    context[set](mayShow);
  };
  const hide = async ({ key, set }: NonNullable<typeof banner>) => {
    await storage.setItem(key, 'false');
    context[set](false);
  };

  useMountEffect(() => {
    if (banner) decide(banner).catch(logError);
  });
  useAppState({
    onAppStateBackground: () => {
      if (banner) hide(banner).catch(logError);
    },
  });
  return context;
}
