import { http } from './http';

/** Returns the cleaner's group in an A/B test. The server assigns one on the first request. */
export async function fetchABTestGroup(test_name: string): Promise<string> {
  const { data } = await http.get<{ data: string }>('/api/3.0/ab-test/group/', {
    answer: 'record',
    errorHandle: false,
    params: { test_name },
  });
  return data.data;
}

/** Like `fetchABTestGroup`, for newer tests. */
export async function fetchABTestVariant(test_name: string): Promise<string> {
  const { data } = await http.get<{ data: { variant: string } }>('/api/3.0/ab-test/pennant/group', {
    answer: 'record',
    errorHandle: false,
    params: { test_name },
  });
  return data.data.variant;
}
