/*
 * Checks how an offer is read into the state, and that opening or clearing one leaves nothing of
 * the last.
 */
import type { OfferAnswer } from '../services/marketplace';
import {
  cleanSelectedMarketplaceRequest,
  selectedMarketplaceRequest,
  setSelectedRequest,
  updateBiddingInfo,
  updateSendingBid,
} from './selectedMarketplaceRequest';
import { stateAfter } from './stateAfter';

/**
 * The id is the same for each offer, so the tests show that replacing doesn't depend on a new id.
 */
const open = (fields: Partial<OfferAnswer>) => setSelectedRequest({ id: 4, ...fields } as OfferAnswer);

// The first estimate wins if both are present; the second is used only without it.
test.each([
  [{ estimateTurnoverTime: 90, estimateZelmoverTime: 60 }, 90],
  [{ estimateZelmoverTime: 60 }, 60],
])('an offer with %j takes %i minutes', (fields, minutes) => {
  expect(stateAfter(selectedMarketplaceRequest, open(fields)).estimatedProjectTime).toBe(minutes);
});

test('opening an offer replaces the previous one and its pending bid', () => {
  const state = stateAfter(
    selectedMarketplaceRequest,
    open({ host_name: 'Olivia', frequency: 4 }),
    updateBiddingInfo(80, 'Hi', 'FLAT'),
    updateSendingBid(true),
    open({ host_name: 'Noah' }),
  );
  // These are undefined rather than the initial null, because reading an answer writes undefined
  // for keys it lacks.
  expect(state).toMatchObject({ id: 4, hostName: 'Noah', bidValue: undefined, projectsPerMonth: undefined });
  // Opening an offer builds a record without this field, so a bid in progress no longer shows.
  expect(state.sendingBid).toBeUndefined();
  expect(selectedMarketplaceRequest(state, cleanSelectedMarketplaceRequest())).toMatchObject({
    id: null,
    bidMin: '0',
    offerType: 'pending',
  });
});
