import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDeviceEvent } from '../../../../hooks/useDeviceEvent';
import type { CalendarEvent } from '../../../../services/projects';
import { newestWins } from '../../../../utils/latest';
import { logError } from '../../../../utils/logError';
import { readOn } from '../../../../utils/readOn';
import { readShown } from '../../../../utils/readShown';
import { isWithin } from '../../../../utils/timing';
import { useProjectNews } from '../useProjectNews';
import { useScreenParams } from '../useScreenParams';
import { addProjects, type ProjectRow } from './projectRows';

type Id = number | string;

type FetchPage = (page: number, ids: Id[]) => Promise<Page>;

type Page = { events: CalendarEvent[]; total: number; currentPage: number; lastPage: number };

export type ProjectPages = {
  /** If not empty, the list only contains these projects. */
  ids: Id[];
  /** Undefined until the first page has loaded. */
  rows?: ProjectRow[];
  total: number;
  nextPage: number;
  lastPage: number;
  state: 'loading' | 'failed' | 'ready';
};

const nothing = { total: 0, nextPage: 1, lastPage: 1 };

/** After all offers were accepted at once, the server may still return them for this time, in milliseconds. */
const SETTLING_TIME = 60_000;

/** Loads one of the tab's lists page by page: all of the cleaner's projects, or only those of a notification. */
export function useProjectPages(idsParam: 'offerIds' | 'assignmentIds', fetchPage: FetchPage) {
  const { changeParams, visit, ...params } = useScreenParams();
  const notifiedIds = params[idsParam];
  const [pages, setPages] = useState<ProjectPages>({ ...nothing, ids: notifiedIds, state: 'loading' });
  const [startLoad] = useState(newestWins);
  const [startRefresh] = useState(newestWins);

  const load = (page: number, ids: Id[], rows?: ProjectRow[]) => {
    const isNewest = startLoad();
    setPages((current) => ({ ...current, ids, rows, state: 'loading' }));
    readOn((number) => fetchPage(number, ids), page, rows ? pages.total : 0).then(
      ([{ events, total, currentPage, lastPage }, before]) => {
        const more = [...(before?.events ?? []), ...events];
        if (!isNewest()) return;
        const next = { ids, total, nextPage: currentPage + 1, lastPage, state: 'ready' } as const;
        // The visible rows may have been reloaded in the meantime.
        setPages((current) => ({ ...next, rows: addProjects((rows && current.rows) ?? [], more) }));
      },
      (error: unknown) => {
        logError(error);
        if (isNewest()) setPages((current) => ({ ...current, state: 'failed' }));
      },
    );
  };

  const showOnly = (ids: Id[]) => load(1, ids);

  /** Removing the ids from the route also reloads the list. */
  const showAll = () => {
    if (notifiedIds.length > 0) changeParams({ [idsParam]: [], projectIds: [] });
    else showOnly([]);
  };

  const tryAgain = () => showOnly(pages.ids);

  const loadMore = () => {
    const { ids, rows, nextPage, lastPage, state } = pages;
    if (rows && nextPage <= lastPage && state !== 'loading') load(nextPage, ids, rows);
  };

  const emptiedAt = useRef(0);
  const empty = () => {
    startLoad();
    emptiedAt.current = Date.now();
    setPages({ ...nothing, ids: [], rows: [], state: 'ready' });
  };

  const notifiedVisit = notifiedIds.length + params.projectIds.length > 0 && visit;
  const showNotified = useEffectEvent(() => showOnly(notifiedIds));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs initially, and for each notification that opens this screen
  useEffect(() => showNotified(), [notifiedVisit]);

  /**
   * Reloads all loaded pages in place, unless the list has changed in the meantime. After a failure, the list stays as it was. If the
   * first load had failed, it is repeated.
   */
  useProjectNews(async () => {
    const { ids, rows, nextPage, state } = pages;
    if (!rows && state === 'failed') return tryAgain();
    if (!rows || state === 'loading' || isWithin(SETTLING_TIME, emptiedAt.current)) return;
    // Projects of a notification that are gone don't come back.
    if (rows.length === 0 && ids.length > 0) return;
    const fetchAgain = (page: number) => fetchPage(page, ids);
    const answers = (await readShown(fetchAgain, Math.max(nextPage - 1, 1), startRefresh()).catch(logError)) ?? [];
    const last = answers.at(-1);
    if (!last) return;
    const { total, currentPage, lastPage } = last;
    const newRows = answers.reduce<ProjectRow[]>((sum, { events }) => addProjects(sum, events), []);
    setPages((current) => (current.rows === rows ? { ...current, rows: newRows, total, nextPage: currentPage + 1, lastPage } : current));
  });

  // A notification's filter would hide new projects.
  useDeviceEvent('ReloadList', showAll);

  return { pages, showAll, tryAgain, loadMore, empty };
}
