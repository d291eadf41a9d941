/*
 * Holds app-wide flags for the log-in state, the marketplace, the tab bar and the home badge. Each
 * action carries one flag under the name of its state field, so a single matcher can pass the
 * payloads on to replaceFields instead of having a case per action.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { replaceFields } from './replaceFields';

export const updateIsLoggedIn = createAction('UPDATE_IS_LOGGED_IN', (isLoggedIn: boolean) => ({ payload: { isLoggedIn } }));
export const updateAccountDeleted = createAction('UPDATE_ACCOUNT_DELETED', (accountDeleted: boolean) => ({ payload: { accountDeleted } }));
export const updateIsMarketplaceVisible = createAction('UPDATE_IS_MARKETPLACE_VISIBLE', (isMarketplaceVisible: boolean) => ({
  payload: { isMarketplaceVisible },
}));
export const updateShouldHideTabBar = createAction('UPDATE_SHOULD_HIDE_TAB_BAR', (shouldHideTabBar: boolean) => ({
  payload: { shouldHideTabBar },
}));
export const updateShouldHighlightHomeBadge = createAction('UPDATE_SHOULD_HIGHLIGHT_HOME_BADGE', (shouldHighlightHomeBadge: boolean) => ({
  payload: { shouldHighlightHomeBadge },
}));

export type NavigationSliceState = {
  /** Whether the account was just deleted. The log-out that follows then doesn't notify the server. */
  accountDeleted: boolean;
  isLoggedIn: boolean;
  isMarketplaceVisible: boolean;
  shouldHideTabBar: boolean;
  shouldHighlightHomeBadge: boolean;
};

const initialState: NavigationSliceState = {
  accountDeleted: false,
  isLoggedIn: false,
  isMarketplaceVisible: true,
  shouldHideTabBar: false,
  shouldHighlightHomeBadge: false,
};

/**
 * An action that isn't listed here doesn't change this state. A new flag needs a state field, an
 * initial value, an action whose payload key equals the field's name, and an entry in this list.
 */
const isFieldUpdate = isAnyOf(
  updateIsLoggedIn,
  updateAccountDeleted,
  updateIsMarketplaceVisible,
  updateShouldHideTabBar,
  updateShouldHighlightHomeBadge,
);

export const navigation = createReducer(initialState, (on) => {
  // For example, updateIsLoggedIn(true) has the payload { isLoggedIn: true }, which sets that
  // field.
  on.addMatcher(isFieldUpdate, (state, { payload }) => replaceFields(state, payload));
});
