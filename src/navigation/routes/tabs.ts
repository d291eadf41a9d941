/*
 * Gathers the route tables of the tabs into one object, each paired with the names of its screens
 * that hide the tab bar. Importing the tables runs their `routes` calls, so their `getId`
 * functions are in `screenIds` once this module has loaded.
 */
import { screensToNotRenderMainTabBar as hiddenAtHome, homeRoutes } from './home';
import { screensToNotRenderMainTabBar as hiddenAtMarketplace, marketplaceRoutes } from './marketplace';
import { messagesRoutes } from './messages';
import { screensToNotRenderMainTabBar as hiddenAtMoreOptions, moreOptionsRoutes } from './moreOptions';
import { paymentsRoutes } from './payments';
import { screensToNotRenderMainTabBar as hiddenAtProjects, projectsRoutes } from './projects';
import type { Route } from './route';

/**
 * The type parameter preserves the route names of each table. `hidden` accepts plain strings,
 * because the names were already checked beside their table; a stack without a list hides the bar
 * nowhere.
 */
const tab = <Routes extends readonly Route[]>(routes: Routes, hidden: readonly string[] = []) => ({ routes, hidden });

/** Routes of each tab, and its screens that hide the tab bar. */
export const tabStacks = {
  HomeStack: tab(homeRoutes, hiddenAtHome),
  ProjectsStack: tab(projectsRoutes, hiddenAtProjects),
  MessagesStack: tab(messagesRoutes),
  MarketplaceStack: tab(marketplaceRoutes, hiddenAtMarketplace),
  PaymentStack: tab(paymentsRoutes),
  MoreOptionsStack: tab(moreOptionsRoutes, hiddenAtMoreOptions),
};

export type TabName = keyof typeof tabStacks;
