import { updateAgreedToPhotosOfMyWorkTerms } from '../reducers/contractor';
import type { AppThunk } from '../reducers/store';
import { agreeToWorkPhotoRules, fetchMarketplaceApplication, type MarketplaceApplication } from '../services/application';
import type { ErrorHandling } from '../services/http';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins, upToDate } from '../utils/latest';

const startLoad = newestWins();
const { read, change } = upToDate();

/** Wraps every change of the application on the server, so that loads in flight are repeated. */
export const changeApplication = change;

export const agreeToPhotosOfMyWorkTerms = (): AppThunk => async (dispatch, getState) => {
  const { marketplaceApplicationId: known } = getState().contractor;
  // The application is unknown if loading it has failed.
  const marketplaceApplicationId = known ?? (await dispatch(loadMarketplaceApplication())).id;
  await dispatch(() => changeApplication(() => agreeToWorkPhotoRules(marketplaceApplicationId)));
  dispatch(updateAgreedToPhotosOfMyWorkTerms({ marketplaceApplicationId, agreedToTerms: true }));
};

/** Loads the application to the marketplace. The marketplace tab gets a badge while the reviewers wait for changes. */
export const loadMarketplaceApplication =
  (config?: ErrorHandling): AppThunk<MarketplaceApplication> =>
  async (dispatch) => {
    const isNewest = startLoad();
    const application = await read(() => fetchMarketplaceApplication(config));
    if (!isNewest()) return application;
    const { id, personal_information_step, personal_information_status, agree_to_work_photos_guideline } = application;
    const revisions = application.revisions ?? [];
    const hasChangesToMake = personal_information_step >= 3 && personal_information_status === 0 && revisions.length > 0;
    deviceEvents.emit('updateMarketplaceBadgeNotification', hasChangesToMake);
    dispatch(updateAgreedToPhotosOfMyWorkTerms({ marketplaceApplicationId: id, agreedToTerms: agree_to_work_photos_guideline }));
    return application;
  };
