import { type InfiniteData, type Query, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { http } from '../services/http';
import { type QueryParams, queryString } from '../utils/queryString';
import { useOnFetched } from './useOnFetched';

export type PaginationOptions<Page> = {
  params?: QueryParams;
  /** The lists that each page must hold. */
  lists?: readonly string[];
  /** The name of the page's parameter. */
  pageKey: string;
  /** The number of the page after the given one; undefined after the last. */
  getNextPageParam: (lastPage: Page) => number | undefined;
  /** Takes the place of the GET request. */
  queryFn?: (context: { pageParam: number }) => Promise<Page>;
  /** Whether the cleaner sees the list; a hidden one isn't read again when the app comes to the front. */
  isInFront?: () => boolean;
  /** Runs after every page, with all that have arrived. */
  onSuccess?: (data: InfiniteData<Page, number>) => void;
};

let visits = 0;

/** Reads a list page by page through the request cache. Each visit and other parameters start it again from the first page. */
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

  // The cache would read all pages again, one after the other: who has scrolled on keeps what they have.
  const readAgain = ({ state }: Query<Page, Error, InfiniteData<Page, number>>) => isInFront() && (state.data?.pages.length ?? 1) === 1;

  const client = useQueryClient();
  const { data, isPending, isLoading, isFetching, isError, hasNextPage, fetchNextPage, refetch } = useInfiniteQuery({
    queryKey,
    queryFn: fetchPage,
    initialPageParam: 1,
    getNextPageParam,
    gcTime: 0,
    refetchOnWindowFocus: readAgain,
    refetchOnReconnect: readAgain,
  });

  /** Begins anew with the first page. */
  const reload = async (): Promise<void> => {
    client.setQueryData<typeof data>(queryKey, (loaded) => loaded && { pages: loaded.pages.slice(0, 1), pageParams: [1] });
    await refetch();
  };
  return {
    data,
    isPending,
    isLoading,
    isFetching,
    // The cache holds on to a later page's failure while that page is asked for again.
    isError: isError && !isFetching,
    hasNextPage,
    nextPage: (data?.pages.length ?? 0) + 1,
    /** Asked for again, a page that is on its way would begin anew. */
    fetchNextPage: () => fetchNextPage({ cancelRefetch: false }),
    reload,
  };
}
