/*
 * Fetches the key availability of a listing, stores it with the listing's id and also returns it;
 * a failed request rejects and stores nothing.
 */
import { addKeyNestStore } from '../reducers/keyNestStores';
import type { AppThunk } from '../reducers/store';
import { fetchKeyAvailability, type KeyAvailability } from '../services/job';

export const fetchKeyNestKeyAvailability =
  (listingId: number | string, integrationKey: string): AppThunk<KeyAvailability> =>
  async (dispatch) => {
    const availability = await fetchKeyAvailability(listingId, integrationKey);
    dispatch(addKeyNestStore(listingId, availability));
    return availability;
  };
