import { http } from './http';

/** The cleaner's group of a test; the platform gives them one when first asked. */
export async function fetchABTestGroup(test_name: string): Promise<string> {
  const { data } = await http.get<{ data: string }>('/api/3.0/ab-test/group/', {
    answer: 'record',
    errorHandle: false,
    params: { test_name },
  });
  return data.data;
}

/** The same for newer tests. */
export async function fetchABTestVariant(test_name: string): Promise<string> {
  const { data } = await http.get<{ data: { variant: string } }>('/api/3.0/ab-test/pennant/group', {
    answer: 'record',
    errorHandle: false,
    params: { test_name },
  });
  return data.data.variant;
}
