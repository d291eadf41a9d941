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

/** What is quiet shows no loader, nor a word when it fails. */
type Options = { isQuiet?: boolean };

/** Loads the open project's inventory. */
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

/** The inventory that is known, as it is by now: a save sends all of it, and would undo what another phone has counted. */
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
      // The host may have taken an item off the list: the next try goes without it.
      if (isRefusal(error) && isOpenProject(getState(), projectId))
        await dispatch(getProjectInventoryReport(projectId, { isQuiet })).catch(logError);
      return await dispatch(followRefusal(error));
    } finally {
      dispatch(updateLoading(false));
    }
  };

/** Sends what the cleaner has entered for the open project and not saved. */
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
    // What was entered before the app's end has outlived the list.
    if (getState().inventory.items.length === 0) await dispatch(getProjectInventoryReport(projectId, options));
    const reported = withEntered(getState().inventory, projectId).filter(({ quantity }) => quantity !== null);
    await dispatch(sendPropertyInventoryItemReport(projectId, reported, options));
  };

/** Saves what was entered, then tells whether the open project's inventory is whole. One that can't be had keeps nobody from the end of the job. */
export const isInventoryDone =
  (projectId: number): AppThunk<boolean> =>
  async (dispatch, getState) => {
    if (getState().inventory.items.length === 0) await dispatch(getProjectInventoryReport(projectId)).catch(logError);
    if (getState().inventory.items.length > 0) await dispatch(saveEntered());
    return getState().inventory.items.every(isReported);
  };
