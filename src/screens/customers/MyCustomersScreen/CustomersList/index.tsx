import type { ReactNode } from 'react';
import { CouldntFindAnyResults } from '../../../../components/CouldntFindAnyResults';
import { Loader } from '../../../../components/Loader';
import { LoadFailed } from '../../../../components/LoadFailed';
import type { CustomerListState } from '../useMyCustomers';
import { LoadedCustomers } from './LoadedCustomers';

type CustomersListProps = { list: CustomerListState; confirmation: ReactNode };

export function CustomersList({ list, confirmation }: CustomersListProps) {
  if (list.isLoading) return <Loader />;
  if (list.hasFailed) return <LoadFailed reload={list.search} />;
  if (list.query !== '' && list.customers.length === 0) return <CouldntFindAnyResults />;
  return <LoadedCustomers list={list} confirmation={confirmation} />;
}
