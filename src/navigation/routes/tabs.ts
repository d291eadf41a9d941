import { screensToNotRenderMainTabBar as hiddenAtHome, homeRoutes } from './home';
import { screensToNotRenderMainTabBar as hiddenAtMarketplace, marketplaceRoutes } from './marketplace';
import { messagesRoutes } from './messages';
import { screensToNotRenderMainTabBar as hiddenAtMoreOptions, moreOptionsRoutes } from './moreOptions';
import { paymentsRoutes } from './payments';
import { screensToNotRenderMainTabBar as hiddenAtProjects, projectsRoutes } from './projects';

const none: string[] = [];

/** The stack of each tab, and on which of its screens the tab bar hides. */
export const tabStacks = {
  HomeStack: { routes: homeRoutes, hidden: hiddenAtHome },
  ProjectsStack: { routes: projectsRoutes, hidden: hiddenAtProjects },
  MessagesStack: { routes: messagesRoutes, hidden: none },
  MarketplaceStack: { routes: marketplaceRoutes, hidden: hiddenAtMarketplace },
  PaymentStack: { routes: paymentsRoutes, hidden: none },
  MoreOptionsStack: { routes: moreOptionsRoutes, hidden: hiddenAtMoreOptions },
};

export type TabName = keyof typeof tabStacks;
