import { setProfile } from '../reducers/contractor';
import { updateIsMarketplaceVisible } from '../reducers/navigation';
import type { AppThunk } from '../reducers/store';
import type { ContractorAnswer } from '../services/contractor';
import { setLocale } from '../utils/locale';

/** Keeps the cleaner as the platform sent them, and speaks their language. */
export const setContractorProfile =
  (contractor: ContractorAnswer): AppThunk =>
  async (dispatch) => {
    await setLocale(contractor.locale_code);
    dispatch(setProfile(contractor));
    dispatch(updateIsMarketplaceVisible(contractor.is_marketplace_visible));
  };
