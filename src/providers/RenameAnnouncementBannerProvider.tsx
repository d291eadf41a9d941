/*
 * Shares two independent banner flags and their setters. Both start as false and live in memory
 * only, so after a restart the banners stay hidden until a setter is called.
 */
import { type ReactNode, useState } from 'react';
import { RenameAnnouncementBannerContext } from '../hooks/useRenameAnnouncementBanner';

export function RenameAnnouncementBannerProvider({ children }: { children: ReactNode }) {
  const [isBannerVisibleHome, setIsBannerVisibleHome] = useState(false);
  const [isBannerVisibleLogin, setIsBannerVisibleLogin] = useState(false);
  const value = { isBannerVisibleHome, isBannerVisibleLogin, setIsBannerVisibleHome, setIsBannerVisibleLogin };
  return <RenameAnnouncementBannerContext.Provider value={value}>{children}</RenameAnnouncementBannerContext.Provider>;
}
