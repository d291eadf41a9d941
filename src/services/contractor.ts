/*
 * Describes the cleaner's record and fetches it, along with the analytics data and the state of a
 * suspension call. The types are compile-time descriptions of the server's JSON, so a field that
 * changes on the server isn't noticed here. `fetchContractorData` returns the response body
 * itself, while the other functions unwrap a `data` field inside it. Errors aren't caught in these
 * functions, so callers handle the rejections.
 */
import type { EventProperties } from '../platform/analytics';
import { type ErrorHandling, http, path } from './http';

export type ServiceArea = {
  id: number;
  street: string;
  city: string;
  state: string;
  country: string;
  zip_code: string;
  /** Null if the address couldn't be located. */
  latitude: number | null;
  longitude: number | null;
  max_distance_meters: number;
};

/**
 * Contains the fields of `SetupRequirement` from the account setup, so it can be passed where that
 * type is expected.
 */
export type MissingRequirement = {
  requirement: string;
  status: string;
  name?: string;
  allow_to_bid: boolean;
  expiration_date?: string;
  time?: string;
};

/** Invitation that belongs to a verified code, for the sign-up that follows. */
export type VerifiedInvitation = {
  id: number;
  name: string;
  email: string;
  invitation_token: string;
  inviter_name: string;
  inviter_image_url: string;
};

/** Photo of the cleaner's work, or a before-and-after pair. Without an `id` until it is uploaded. */
export type WorkPhoto = {
  id?: number;
  photoUrl: string;
  photoSmallUrl?: string;
  statusId?: number;
  /**
   * The `before` fields describe the earlier picture of a pair; a single photo leaves them out.
   */
  beforeId?: number;
  beforeUrl?: string;
  beforeSmallUrl?: string;
};

/**
 * `external_id` may be a string or a number, so convert both sides before comparing: `'5' === 5`
 * is false.
 */
export type ChatMember = { external_id: string | number; external_token?: string | null; full_name?: string | null };

/**
 * A `ContractorAnswer` has the same three fields and can be passed as this type.
 */
export type VideoBio = { videoBioUrl?: string | null; videoBioStatus?: string | null; videoBioRejectionReason?: string | null };

/**
 * `call_info` can be missing or null, and each of its fields can be missing too, so read them with
 * optional chaining.
 */
export type SuspensionCallAnswer = {
  call_info?: { scheduled_date?: string; scheduled_time?: string; phone_number?: string } | null;
};

/** The logged-in cleaner's record, as the server sends it. */
export type ContractorAnswer = {
  id: number;
  user_id: number;
  encrypted_user_id: string;
  first_name: string;
  last_name: string | null;
  email: string;
  created_at: string;
  projects_completed: number;
  image_full_url: string;
  is_marketplace_cleaner: boolean;
  has_verified_id: boolean;
  stripe_id: string | null;
  has_pending_profile_changes: boolean;
  locale_code: string;
  rating: number;
  badges?: string[] | null;
  badgesInfo?: { badgeType: { name: string }; expires_at: string }[];
  badgesStatus?: Record<string, string>;
  is_stripe_account_enabled?: boolean;
  reviewsNumber: number;
  business_name?: string | null;
  website?: string | null;
  is_marketplace_visible: boolean;
  short_bio: string;
  street_address: string;
  country: string;
  state: string;
  city?: string;
  /**
   * Compare with null instead of testing for truthiness, because 0 is a valid coordinate.
   */
  latitude: number | null;
  longitude: number | null;
  has_tips: boolean;
  canInstantBid: boolean;
  areInstantBidsEnabled: boolean;
  /**
   * Keyed by strings, unlike `missingRequirements`, which is a list of objects. Both can be null.
   */
  allRequirements: Record<string, string> | null;
  missingRequirements?: MissingRequirement[] | null;
  finishedApplication: boolean;
  finishedAccountSetup: boolean;
  phoneNumber: string;
  isBannedFromMarketplace: boolean;
  emailConfirmed?: boolean | null;
  phoneConfirmed?: boolean | null;
  shouldShowArdenic?: boolean | null;
  canOptInArdenic?: boolean | null;
  contractorCurrency?: string | null;
  /**
   * `suspensionId` can be null even if this object is present, but the functions for the
   * suspension call need a number, so check it first.
   */
  suspensionInfo?: { is_suspended: boolean; suspensionId: number | null } | null;
  shouldSeeSalesTaxWarning: boolean;
  salesTaxEnabledAt: string | null;
  shouldSeePriceChangePromotionDialog: boolean;
  isSuperCleaner: boolean;
  isRotamintIntegratedContractor: boolean;
  canEditPersonalInformation?: boolean | null;
  autoBidMessageEnabled?: boolean | null;
  autoBidMessage?: string | null;
  facebook?: string | null;
  instagram?: string | null;
  tiktok?: string | null;
  twitter?: string | null;
  expoPushToken: string | null;
  currentStripeExpressMigrationRound?: number | null;
  stripeType?: string | null;
  /**
   * Arrives as a number or a boolean, so test its truthiness: `=== true` would miss a 1.
   */
  usesMilitaryTime: number | boolean;
  usesMondayFirstWeekday: number;
  usesMiles: number;
  chatMemberInfo: ChatMember | null;
  welcomeCallFeedback: { account_manager: string | null; account_manager_img_url: string | null } | null;
  abTestGroups?: Record<string, string> | null;
  videoBioUrl: string | null;
  videoBioStatus: string | null;
  videoBioRejectionReason: string | null;
  videoBioEnabled: boolean;
  all_notifications_disabled: boolean;
  isAcceptingWelcomeCallFeedback: boolean;
  service_areas?: ServiceArea[] | null;
  /**
   * Each count is optional. Keep a missing count apart from 0, which is a real answer.
   */
  survey_data?: {
    signup_days?: number;
    completed_marketplace_projects?: number;
    completed_non_marketplace_projects?: number;
    incomplete_expired_projects?: number;
    incomplete_non_expired_projects?: number;
    is_cleaner?: boolean;
  } | null;
  requires_tos_acceptance: boolean;
  completed_onboarding: boolean;
  has_accepted_terms_of_service: boolean;
};

export async function fetchContractorData(localeId?: number | null, config?: ErrorHandling): Promise<ContractorAnswer> {
  // Without a locale, axios leaves `locale_id` out of the query. A locale of 0 would still be
  // sent, because `??` replaces just null and undefined. `config` is spread last, so a field set
  // there wins over the ones above.
  const { data } = await http.get<ContractorAnswer>('/api/3.0/contractors/contractor-data', {
    answer: 'record',
    params: { locale_id: localeId ?? undefined },
    ...config,
  });
  return data;
}

/** Returns the data about the cleaner that the analytics service may receive. */
export async function fetchIdentifyData(): Promise<EventProperties | null | undefined> {
  const { data } = await http.get<{ data?: EventProperties | null }>('/api/3.0/segment/identify-data', {
    answer: 'record',
    errorHandle: false,
  });
  // Null and undefined are passed on unchanged, so callers must expect to get no properties.
  return data.data;
}

/**
 * The union isn't checked at run time; an unknown status from the server would reach the callers
 * as it is.
 */
export type SuspensionCallStatus = 'INITIAL_STATE' | 'MISSED' | 'SCHEDULED' | 'UNSUSPENDED';

/** Returns the status of the call that lifts a suspension. */
export async function fetchSuspensionCallStatus(suspensionId: number, config?: ErrorHandling): Promise<SuspensionCallStatus> {
  const { data } = await http.get<{ data: { status: SuspensionCallStatus } }>(
    path`/api/3.0/marketplace-suspension-call-status/${suspensionId}`,
    { answer: 'record', ...config },
  );
  // The first `data` is the response body, the second the server's wrapper. A body without the
  // wrapper makes this line throw, so the promise rejects.
  return data.data.status;
}

export async function fetchSuspensionCallInfo(suspensionId: number, config?: ErrorHandling): Promise<SuspensionCallAnswer> {
  const { data } = await http.get<{ data: SuspensionCallAnswer }>(path`/api/3.0/marketplace-suspension-call-info/${suspensionId}`, {
    answer: 'record',
    ...config,
  });
  return data.data;
}
