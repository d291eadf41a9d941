import { http, path } from './http';

/** A host whom the marketplace has newly brought together with the cleaner. */
export type MarketplaceConnection = { account_id: number; first_name: string };

/** The first project for a customer of the marketplace is near. */
export type FirstProjectReminder = {
  customer: { userId: number; firstName: string; lastName: string | null };
  project: {
    /** The project's number. */
    id: number;
    assignmentId: number;
    /** Else it is tomorrow. */
    isToday: boolean;
    startTime: string;
    formattedStartDate: string;
    property: { alias: string; color: string | null };
    projectType: { key: string } | null;
  };
};

/** Those whose rules the cleaner hasn't agreed to yet. */
export async function fetchRecentConnections(): Promise<MarketplaceConnection[] | undefined> {
  const { data } = await http.get<{ data?: MarketplaceConnection[] }>('/api/3.0/contractors/marketplace/recent-connections', {
    answer: 'record',
    errorHandle: false,
  });
  return data.data;
}

/** Agrees to the rules for one of them; gives those that are left. */
export async function acknowledgeConnection({ account_id }: MarketplaceConnection): Promise<MarketplaceConnection[]> {
  const { data } = await http.post<MarketplaceConnection[]>(
    path`/api/3.0/contractors/marketplace/recent-connections/${account_id}`,
    undefined,
    { answer: 'list' },
  );
  return data;
}

type ReminderAnswer = Omit<FirstProjectReminder, 'customer'> & { customer: FirstProjectReminder['customer'] | null };

const hasCustomer = (reminder: ReminderAnswer): reminder is FirstProjectReminder => Boolean(reminder.customer);

export async function fetchFirstProjectReminders(): Promise<FirstProjectReminder[]> {
  const { data } = await http.get<{ data?: { items?: ReminderAnswer[] } }>('/api/3.0/contractors/first-marketplace-project-reminders', {
    answer: 'record',
    errorHandle: false,
  });
  return (data.data?.items ?? []).filter(hasCustomer);
}
