import { setProjectInventoryItems, updateLoading } from '../reducers/inventory';
import type { AppThunk } from '../reducers/store';
import { type InventoryItem, sendInventoryReport } from '../services/job';
import { fetchProjectInventory } from '../services/projects';
import { newestWins, upToDate } from '../utils/latest';
import { isOpenProject } from './openProject';

const startInventory = newestWins();
const inventory = upToDate();

/** Loads the open project's inventory. */
export const getProjectInventoryReport =
  (projectId: number): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startInventory();
    dispatch(updateLoading(true));
    try {
      const items = await inventory.read(() => fetchProjectInventory(projectId));
      if (isNewest() && isOpenProject(getState(), projectId)) dispatch(setProjectInventoryItems(items));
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
      await inventory.change(() => sendInventoryReport(projectId, items));
    } finally {
      dispatch(updateLoading(false));
    }
  };
