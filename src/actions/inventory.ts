import { setProjectInventoryItems, updateLoading } from '../reducers/inventory';
import type { AppThunk } from '../reducers/store';
import { type InventoryItem, sendInventoryReport } from '../services/job';
import { fetchProjectInventory } from '../services/projects';
import { newestWins } from '../utils/latest';
import { isOpenProject } from './openProject';

const startInventory = newestWins();

/** Loads the open project's inventory. */
export const getProjectInventoryReport =
  (projectId: number): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startInventory();
    dispatch(updateLoading(true));
    try {
      const items = await fetchProjectInventory(projectId);
      if (isOpenProject(getState(), projectId)) dispatch(setProjectInventoryItems(items));
    } finally {
      if (isNewest()) dispatch(updateLoading(false));
    }
  };

export const sendPropertyInventoryItemReport =
  (projectId: number, items: InventoryItem[]): AppThunk =>
  async (dispatch) => {
    if (items.length === 0) return;
    dispatch(updateLoading(true));
    try {
      await sendInventoryReport(projectId, items);
    } finally {
      dispatch(updateLoading(false));
    }
  };
