import { errorWhileFetchingProblems, setProblems, updateLoading } from '../reducers/problems';
import type { AppThunk } from '../reducers/store';
import { fetchProblems } from '../services/problems';

let openProperty: number | undefined;

/** Loads a page of a property's open problems. Those of a property that has been left are dropped, also when they come late. */
export const getProblems =
  (propertyId: number, canEdit?: boolean, page = 1): AppThunk =>
  async (dispatch) => {
    if (propertyId !== openProperty) dispatch(setProblems({ problems: [], currentPage: 1, lastPage: 1, total: 0 }));
    openProperty = propertyId;
    const isOpen = () => openProperty === propertyId;
    dispatch(updateLoading(true, page));
    try {
      const { data, current_page, last_page, total } = await fetchProblems(propertyId, 'unresolved,assigned', page);
      if (isOpen()) dispatch(setProblems({ problems: data, canEdit, currentPage: current_page, lastPage: last_page, total }));
    } catch (error) {
      if (isOpen()) dispatch(errorWhileFetchingProblems());
      throw error;
    } finally {
      // the first page of another property is loading under the same flag
      if (isOpen() || page > 1) dispatch(updateLoading(false, page));
    }
  };
