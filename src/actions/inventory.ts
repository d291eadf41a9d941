import { forgetEntered, setProjectInventoryItems, updateLoading, withEntered } from '../reducers/inventory';
import type { AppThunk } from '../reducers/store';
import { type InventoryItem, sendInventoryReport } from '../services/job';
import { fetchProjectInventory } from '../services/projects';
import { isReported } from '../utils/inventory';
import { newestWins, upToDate } from '../utils/latest';
import { logError } from '../utils/logError';
import { isRefusal } from '../utils/requestError';
import { isOpenProject } from './openProject';
import { followRefusal } from './projects';

const startInventory = newestWins();
const inventory = upToDate();

/** `isQuiet` hides the loading indicator and error messages. */
type Options = { isQuiet?: boolean };

export const getProjectInventoryReport =
  (projectId: number, { isQuiet = false }: Options = {}): AppThunk =>
  async (dispatch, getState) => {
    const isNewest = startInventory();
    if (!isQuiet) dispatch(updateLoading(true));
    try {
      const items = await inventory.read(() => fetchProjectInventory(projectId, { errorHandle: !isQuiet }));
      if (isNewest() && isOpenProject(getState(), projectId)) dispatch(setProjectInventoryItems(items));
    } finally {
      if (isNewest()) dispatch(updateLoading(false));
    }
  };

/** Reloads the inventory. Saving sends all items, and stale ones would undo the counts from another device. */
export const refreshInventoryQuietly = (): AppThunk => async (dispatch, getState) => {
  const { inventory, project } = getState();
  if (project.projectId && inventory.items.length > 0)
    await dispatch(getProjectInventoryReport(project.projectId, { isQuiet: true })).catch(logError);
};

export const sendPropertyInventoryItemReport =
  (projectId: number, items: InventoryItem[], { isQuiet = false }: Options = {}): AppThunk =>
  async (dispatch, getState) => {
    if (items.length === 0) return;
    if (!isQuiet) dispatch(updateLoading(true));
    try {
      await inventory.change(() => sendInventoryReport(projectId, items, { errorHandle: !isQuiet }));
      const stored = getState().inventory.items.map((item) => items.find(({ id }) => id === item.id) ?? item);
      if (isOpenProject(getState(), projectId)) dispatch(setProjectInventoryItems(stored));
      dispatch(forgetEntered(projectId, items));
    } catch (error) {
      // The host may have removed an item. Reload the list, so that the next attempt leaves it out.
      if (isRefusal(error) && isOpenProject(getState(), projectId))
        await dispatch(getProjectInventoryReport(projectId, { isQuiet })).catch(logError);
      return await dispatch(followRefusal(error));
    } finally {
      dispatch(updateLoading(false));
    }
  };

/** Saves the quantities entered for the open project. Retries after a refusal, which has reloaded the list. */
export const saveEntered =
  (options?: Options): AppThunk =>
  async (dispatch) => {
    await dispatch(sendEntered(options)).catch((error) => {
      if (!isRefusal(error)) throw error;
      return dispatch(sendEntered(options));
    });
  };

const sendEntered =
  (options?: Options): AppThunk =>
  async (dispatch, getState) => {
    const { projectId } = getState().project;
    if (!projectId || Object.keys(getState().inventory.unsaved[projectId] ?? {}).length === 0) return;
    // Entered quantities survive a restart of the app, but the list doesn't.
    if (getState().inventory.items.length === 0) await dispatch(getProjectInventoryReport(projectId, options));
    const reported = withEntered(getState().inventory, projectId).filter(({ quantity }) => quantity !== null);
    await dispatch(sendPropertyInventoryItemReport(projectId, reported, options));
  };

/** Saves the entered quantities. Returns whether the inventory is complete, or true if it can't be loaded. */
export const saveAndCheckInventory =
  (projectId: number): AppThunk<boolean> =>
  async (dispatch, getState) => {
    if (getState().inventory.items.length === 0) await dispatch(getProjectInventoryReport(projectId)).catch(logError);
    if (getState().inventory.items.length > 0) await dispatch(saveEntered());
    return getState().inventory.items.every(isReported);
  };
