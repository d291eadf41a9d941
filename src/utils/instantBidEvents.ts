/** Analytics events for the settings of automatic bids. Some differ between the two pages of the screen. */
export const PageViewStart = {
  1: 'Page View - Instant Bid Setting page - Screen 1 - Start',
  2: 'Page View - Instant Bid Setting page - Screen 2 - Start',
};
/**
 * Has the same keys as `PageViewStart`, so one page number selects both the start and the finish
 * event.
 */
export const PageViewFinish = {
  1: 'Page View - Instant Bid Setting page - Screen 1 - Finish',
  2: 'Page View - Instant Bid Setting page - Screen 2 - Finish',
};
export const ClickOnBack = {
  1: 'Instant Bid Setting page - Screen 1 - Click on Back icon',
  2: 'Instant Bids Setting page - Screen 2 - Click on Back icon',
};
/**
 * From here on, the names don't depend on the page, so they are plain strings.
 */
export const ClickOnSwitch = 'Instant Bid Setting page - Click on Switch';
export const ClickOnChargeType = 'Click on Switch - Charge type';
export const ClickOnMessageToCustomer = 'Click on Message to customer';
export const ClickOnSave = 'Click on Save Instant Bids';
export const ClickOnEditInstantBids = 'Click on Edit Instant Bids';
export const ClickOnQuestionIcon = 'Click on Question icon';
export const PageViewSettingsStart = 'Page View - Instant Bid Setting page - Start';
export const PageViewSettingsFinish = 'Page View - Instant Bid Setting page - Finish';

/**
 * Uses the singular only for 1: 0 gives "0 bedrooms", and 1 gives "1 bedroom". The four functions
 * below share this, so a change here renames all their events.
 */
const bedrooms = (count: number) => `${count} ${count === 1 ? 'bedroom' : 'bedrooms'}`;

/**
 * The count is part of the name, so each size is an event of its own: 2 gives "Click on Cleaning
 * Fee for 2 bedrooms".
 */
export const ClickOnCleaningFee = (count: number) => `Click on Cleaning Fee for ${bedrooms(count)}`;
export const CleaningFeeFor = (count: number) => `Cleaning Fee for ${bedrooms(count)}`;
export const BidSuggestMin = (count: number) => `Bid Suggest Min for ${bedrooms(count)}`;
export const BidSuggestMax = (count: number) => `Bid Suggest Max for ${bedrooms(count)}`;
