import { type InfiniteData, type Query, replaceEqualDeep, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { http } from '../services/http';
import { type QueryParams, queryString } from '../utils/queryString';
import { useOnFetched } from './useOnFetched';

export type PaginationOptions<Page> = {
  params?: QueryParams;
  /** Lists that each page must contain. A response that lacks one counts as a failed request. */
  lists?: readonly string[];
  /** Name of the query parameter for the page number. */
  pageKey: string;
  /** Returns the number of the next page, or undefined after the last one. */
  getNextPageParam: (lastPage: Page) => number | undefined;
  /** Replaces the GET request. */
  queryFn?: (context: { pageParam: number }) => Promise<Page>;
  /** Whether the list is visible. A hidden list isn't reloaded automatically. */
  isInFront?: () => boolean;
  /** Called after every page, with all pages loaded so far. */
  onSuccess?: (data: InfiniteData<Page, number>) => void;
};

let visits = 0;

/** Loads a list page by page through the request cache. Each visit and each change of `params` starts with the first page. */
export function useFetchPagination<Page>(
  url: string,
  { params = {}, lists, pageKey, getNextPageParam, queryFn, isInFront = () => true, onSuccess }: PaginationOptions<Page>,
) {
  const address = `${url}?${queryString(params, '[]')}`;
  const [visit] = useState(() => {
    visits += 1;
    return visits;
  });
  const queryKey = [address, 'pages', visit];
  const startFetch = useOnFetched(queryKey, onSuccess);
  const fetchPage = async ({ pageParam }: { pageParam: number }) => {
    startFetch();
    return queryFn
      ? queryFn({ pageParam })
      : (await http.get<Page>(`${address}&${pageKey}=${pageParam}`, { answer: 'record', lists })).data;
  };

  // The cache would reload all pages one after the other, so a list with several pages isn't reloaded automatically.
  const mayReload = ({ state }: Query<Page, Error, InfiniteData<Page, number>>) => isInFront() && (state.data?.pages.length ?? 1) === 1;

  const client = useQueryClient();
  const { data, isPending, isLoading, isFetching, isError, hasNextPage, fetchNextPage, refetch } = useInfiniteQuery({
    queryKey,
    queryFn: fetchPage,
    initialPageParam: 1,
    getNextPageParam,
    gcTime: 0,
    // The list has to be new after each load, even if its rows are equal: if it is at its end, it then loads the next page.
    structuralSharing: (before, after) => {
      const data = replaceEqualDeep(before, after) as InfiniteData<Page, number>;
      return { ...data, pages: [...data.pages] };
    },
    refetchOnWindowFocus: mayReload,
    refetchOnReconnect: mayReload,
  });

  /** Reloads the first page and drops the others. */
  const reload = async (): Promise<void> => {
    client.setQueryData<typeof data>(queryKey, (loaded) => loaded && { pages: loaded.pages.slice(0, 1), pageParams: [1] });
    await refetch();
  };
  return {
    data,
    isPending,
    isLoading,
    isFetching,
    // The cache keeps the error of a later page while that page is loaded again.
    isError: isError && !isFetching,
    hasNextPage,
    /** By default, another call would cancel a page in flight and request it again. */
    fetchNextPage: () => fetchNextPage({ cancelRefetch: false }),
    reload,
  };
}
