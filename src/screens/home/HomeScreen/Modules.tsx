/*
 * Turns the contractor's marketplace flags and the home data into an ordered list of module names,
 * then draws one card per name. The list comes from `modulesFor`, the `draw` table maps a name to
 * its card, and the `drawn` counter limits how much of the list is on screen. `info` may be
 * undefined, so the cards receive undefined fields in that case.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { CleanerProfileCard } from '../../../components/CleanerProfileCard';
import { InviteCustomersCard } from '../../../components/InviteCustomersCard';
import { RecordBoundary } from '../../../components/RecordBoundary';
import { useAppSelector } from '../../../reducers/store';
import type { HomeInfo } from '../../../services/home';
import { RotamintBanner } from './banners/RotamintBanner';
import { MarketplaceRequestsCard } from './cards/MarketplaceRequestsCard';
import { NewCustomersCard } from './cards/NewCustomersCard';
import { NotificationsCard } from './cards/NotificationsCard';
import { PayoutsCard } from './cards/PayoutsCard';
import { ProjectsCard } from './cards/ProjectsCard';
import { type HomeModule, modulesFor } from './modules';

type ModulesProps = { info: HomeInfo | undefined; reload: () => void };

export function Modules({ info, reload }: ModulesProps) {
  const isMarketplaceVisible = useAppSelector((state) => state.contractor.isMarketplaceVisible);
  const isMarketplaceCleaner = useAppSelector((state) => state.contractor.isMarketplaceCleaner);
  const modules = modulesFor({ isMarketplaceVisible, isMarketplaceCleaner }, info?.marketplaceRequests);

  // Render the cards one by one, so that the first is visible before the last is ready.
  const [drawn, setDrawn] = useState(1);
  // With three modules, `drawn` goes 1, 2, 3 and then stops, as 3 >= 3. An empty list stops at
  // once. `modules.length` is a dependency so that counting resumes if the list grows later.
  useEffect(() => {
    if (drawn >= modules.length) return;
    const timer = setTimeout(() => setDrawn(drawn + 1));
    // Cancels the pending step on unmount or when the list length changes, so two timers never run
    // together.
    return () => clearTimeout(timer);
  }, [drawn, modules.length]);
  return modules.slice(0, drawn).map((module) => (
    <RecordBoundary key={module} of={info}>
      {draw[module]({ info, reload })}
    </RecordBoundary>
  ));
}

/**
 * The `Record` type makes the compiler demand an entry for each `HomeModule`, so a new module name
 * can't be left without a renderer.
 */
const draw: Readonly<Record<HomeModule, (props: ModulesProps) => ReactNode>> = {
  offersCard: ({ info }) => <MarketplaceRequestsCard marketplaceOffers={info?.marketplaceRequests} />,
  projectsCard: ({ info, reload }) => (
    <ProjectsCard
      projects={info?.assignments}
      pendingProjectOffers={info?.pendingProjectOffers}
      pendingProjectOffersCount={info?.pendingProjectOffersCount}
      // Without data, the card offers a reload instead of saying that there are no projects.
      reload={info ? undefined : reload}
    />
  ),
  // Draws nothing, but still takes one step of the counter when listed.
  messages: () => null,
  payouts: ({ info }) => <PayoutsCard payouts={info?.payouts} />,
  notifications: () => <NotificationsCard />,
  findNewCustomers: () => <NewCustomersCard />,
  inviteCustomers: () => <InviteCustomersCard mb={16} />,
  marketplaceProfile: () => <CleanerProfileCard />,
  rotamintBanner: () => <RotamintBanner />,
};
