import { http, path } from './http';

/** Host with whom the marketplace has recently connected the cleaner. */
export type MarketplaceConnection = { account_id: number; first_name: string };

/** Reminder of the first project for a marketplace customer. */
export type FirstProjectReminder = {
  customer: { userId: number; firstName: string; lastName: string | null };
  project: {
    id: number;
    assignmentId: number;
    /** If false, the project is tomorrow. */
    isToday: boolean;
    startTime: string;
    formattedStartDate: string;
    property: { alias: string; color: string | null };
    projectType: { key: string } | null;
  };
};

/** Returns the connections for which the cleaner hasn't accepted the rules yet. */
export async function fetchRecentConnections(): Promise<MarketplaceConnection[] | undefined> {
  const { data } = await http.get<{ data?: MarketplaceConnection[] }>('/api/3.0/contractors/marketplace/recent-connections', {
    answer: 'record',
    errorHandle: false,
  });
  return data.data;
}

/** Accepts the rules for one connection. Returns the remaining ones. */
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
