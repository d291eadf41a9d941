import { http, path } from './http';

/** Customer whose first project the cleaner has accepted. */
export type AcceptedCustomer = { userId: number; firstName: string };

export type ProjectAssistant = {
  hasFirstMarketplaceAssignment?: boolean;
  customers?: AcceptedCustomer[];
  channelExternalId?: string | null;
};

/** Response with status 506 if some offers overlap accepted projects. `overlappingProjects` is sent back unchanged. */
export type OverlappingOffers = {
  numberOfOverlappingProjects: number;
  acceptedOffers: number;
  overlappingProjectOffersIds: number[];
  overlappingProjects: unknown[];
  projectAssistant?: ProjectAssistant;
};

type Acceptance = { projectAssistant?: ProjectAssistant };

/** Fails with status 507 if there are no offers, and with 506 and `OverlappingOffers` if only some could be accepted. */
export async function acceptAllProjects(): Promise<Acceptance> {
  const { data } = await http.post<{ data: Acceptance }>(
    '/api/3.0/cleaner/project/accept-all',
    {},
    { answer: 'record', errorHandle: false },
  );
  return data.data;
}

export async function confirmAcceptOverlappingProjects(overlappingProjects: unknown[]): Promise<Acceptance> {
  const { data } = await http.post<{ data: Acceptance }>(
    '/api/3.0/cleaner/project/accept-overlapping-projects',
    { overlappingProjects },
    { answer: 'record' },
  );
  return data.data;
}

/** If `status` is false, the server has refused, and `message` contains the reason. */
export type AcceptAnswer = { status?: boolean; message?: string; projectAssistant?: ProjectAssistant | null };

export async function acceptOffer(projectOfferId: number): Promise<AcceptAnswer> {
  const { data } = await http.get<AcceptAnswer>(path`/api/1.0/contractors/accept-project/${projectOfferId}`, { answer: 'record' });
  return data;
}

export async function rejectOffer(projectOfferId: number): Promise<void> {
  await http.get(path`/api/1.0/contractors/reject-project/${projectOfferId}`);
}
