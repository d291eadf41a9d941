/*
 * Describes offers and assignments as the server sends them, and loads them along with their
 * checklists and inventories. A project, its offer and its assignment have separate ids, and each
 * function expects a particular one; `fetchProjectIds` leads from the project to the other two.
 * Ids are put into addresses with `path`, which escapes them, so a text with slashes can't lead to
 * another address. `askToBeRemovedFromProject` is the one function here that changes something,
 * and it reuses `fetchProjectData` to find out whether a lost request had its effect.
 */
import { isGone } from '../utils/requestError';
import { sendOnce } from '../utils/sendOnce';
import { type ErrorHandling, http, path } from './http';
import type { ChecklistItemRecord, InventoryItem } from './job';
import type { RotamintIntegration } from './rotamint';

export type ProjectType = { id: number; key?: string; translated_key: string };

export type ProjectStatus = 'requested' | 'not_started' | 'in_progress' | 'completed';

/** Offer or assignment, as shown in lists and the agenda. */
export type CalendarEvent = {
  id: number;
  projectId: number;
  assignmentId?: number | null;
  offerId?: number | null;
  accepted?: boolean;
  completed?: boolean;
  status: ProjectStatus;
  projectStart: string;
  projectEnd: string;
  propertyTimezone?: string | null;
  project_type: ProjectType | null;
  propertyColor?: string | null;
  propertyImageUrl?: string | null;
  propertyAlias: string;
  priceLocalized?: string | null;
  bedrooms?: number | null;
  beds?: number | null;
  bathrooms?: number | null;
  size?: number | null;
  size_unit?: string | null;
  badges?: string[];
  formattedProjectStartDateString?: string;
  formattedProjectEndDateString?: string;
  formattedAssignmentStartDateString?: string;
  formattedAssignmentCompleteDateString?: string;
  projectStartTimeString?: string;
  projectEndTimeString?: string;
  formattedAssignmentStartTimeString?: string;
  formattedAssignmentCompleteTimeString?: string;
};

/** Older records contain texts. */
type Count = number | string | null;

/** A guest's stay at the property. */
export type Booking = {
  customer_name?: string | null;
  /**
   * Missing or null is possible at both levels, so names and contacts need optional chaining all
   * the way down.
   */
  extra_fields?: { customer_information?: { firstName?: string; lastName?: string; emails?: string[]; phones?: string[] } | null } | null;
  guests_adults?: Count;
  guests_children?: Count;
  guests_infants?: Count;
  qtyNights: number;
  begin_ymd: string;
  pets?: Count;
};

export type NextGuests = {
  name?: string | null;
  total?: number | null;
  nights?: number | null;
  arrivesAtRaw?: string | null;
  arrivesAt?: string | null;
  adults?: number | null;
  children?: number | null;
  infants?: number | null;
};

/** Service for handing over the property's keys. `extra_data` is JSON. */
export type PropertyAccessIntegration = {
  platform_id: number;
  platform_name?: string;
  listing_id: string | number;
  url?: string | null;
  extra_data?: string | null;
};

/**
 * `amount` is a text. Calculations need `amount_raw`, which only the bonus and the tip have.
 */
export type Earnings = {
  total: { amount: string };
  project: { amount: string; time_spent?: string | null };
  performance_bonus?: { amount: string; amount_raw: number } | null;
  tipping?: { amount: string; amount_raw: number } | null;
};

export type PreviewImage = { id?: number; small: string; full: string };

/**
 * `unitPrice` may be a text, so convert it before adding: "5" + 1 gives "51".
 */
export type PaymentRequestItem = { title: string; description: string; quantity: number; unitPrice: number | string; index?: number };

export type PaymentRequestStatus = { label: 'draft' | 'pending' | 'accepted' | 'rejected' | 'canceled'; token: string };

/** The cleaner's request for reimbursement of a job's expenses. */
export type PaymentRequest = {
  id: number;
  status: PaymentRequestStatus | null;
  /**
   * Files of a draft are plain texts, unlike the `files` of the request below, which are records
   * with an id and a path.
   */
  draft?: { items?: PaymentRequestItem[]; files?: string[] } | null;
  items?: PaymentRequestItem[];
  files?: { id: number; path: string }[];
  totalAmount?: number;
  currencySymbol?: string;
  requestedAt?: string | null;
};

/** An assignment, or an offer that isn't accepted yet, as the server sends it. */
export type ProjectAnswer = {
  id: number;
  /**
   * One type serves both kinds, so this flag tells them apart, not the presence of certain fields.
   */
  isAssignment: boolean;
  projectId: number;
  /**
   * Any text is possible here, unlike in `projectStatus`, which is limited to the values of
   * `ProjectStatus`.
   */
  status: string;
  projectStatus: ProjectStatus;
  projectType: ProjectType | null;
  projectTags: string[];
  projectSummary: string | null;
  projectStart: string;
  projectEnd: string;
  start_time: string;
  start_date: string;
  startDateAlternative: string;
  end_time: string;
  end_date: string;
  endDateAlternative: string;
  begin_time_iso: string;
  end_time_iso: string;
  cleanerStartTime?: string | null;
  allowComplete: boolean;
  allowed_start_date?: string | null;
  allowed_start_time?: string | null;
  completed: boolean;
  startedAt?: string | null;
  assignmentStartedDate?: string | null;
  assignmentStartedTime?: string | null;
  formattedAssignmentStartedDate?: string | null;
  assignmentCompletedDate?: string | null;
  assignmentCompletedTime?: string | null;
  formattedAssignmentCompletedDate?: string | null;
  chargeType: string | null;
  minHourlyAssignmentDuration: number | null;
  maxHourlyAssignmentDuration: number | null;
  priceLocalized: string | null;
  priceOnly: number | null;
  contractorName?: string | null;
  contractorUserId?: number | null;
  earnings?: Earnings | null;
  paymentRequests?: PaymentRequest[] | null;
  notes?: string | null;
  cleanerNotes?: string | null;
  projectNotes?: string | null;
  cleaner_description?: string | null;
  property_description: string | null;
  propertyId: number;
  propertyAlias: string;
  propertyAddress: string | null;
  propertyOwnerName: string | null;
  propertyUserID: number;
  customerUserId: number;
  propertyTimezone: string | null;
  propertyColor: string | null;
  propertyIsDeleted: boolean;
  isCleanerEnabledOnProperty: boolean;
  latitude: number | null;
  longitude: number | null;
  bedrooms?: number | null;
  beds?: number | null;
  bathrooms?: number | null;
  /**
   * The code can come under this name or the next one, and both may be missing or null.
   */
  accessCode?: string | null;
  access_code?: string | null;
  propertyAccessIntegration: PropertyAccessIntegration | null;
  wifi_network: string | null;
  wifi_password: string | null;
  checklistId: number | null;
  checklistTitle: string | null;
  checklistItemsChecked: number;
  /**
   * Can be null while `checklistItemsChecked` is a number. Check it before computing a share,
   * because 3 / null is Infinity in JavaScript.
   */
  checklistItemsTotal: number | null;
  completedChecklistRequired: boolean;
  completedInventoryRequired: boolean;
  allow_cleaner_add_checklist_items: boolean;
  previewImages: PreviewImage[];
  imageCounter: number;
  booking: Booking | null;
  nextBooking: Booking | null;
  previousBooking: Booking | null;
  nextBookingStart: string | null;
  formattedNextBookingStart: string | null;
  /**
   * Either a text or a number, so convert it before comparing or calculating.
   */
  nextBookingDuration: string | number | null;
  guests: NextGuests | null;
  isRepeatingSpecialProject: boolean;
  /**
   * The key has to match the server's spelling; renamed only here, it would read as undefined.
   */
  fromMarketpalce: boolean;
  hostHasEnhancedCleaningBadge: boolean;
  associatedProject: { contractorName: string; contractorUserId: number; cleaningProject: CalendarEvent | null } | null;
  createdFromProblem: { id: number; title: string } | null;
  deleted_at: string | null;
  completedOnRotamint: boolean;
  isRotamintIntegratedContractor?: boolean;
  /** Older responses use this name for Rotamint, the sibling scheduling app. */
  isVelmoraIntegratedContractor?: boolean;
  /**
   * This record, too, can come under either of two names, so code that needs it has to look at
   * both.
   */
  rotamintIntegration?: RotamintIntegration | null;
  velmoraIntegration?: RotamintIntegration | null;
};

/** Deleted projects are only found with `deleted`. */
export async function fetchProjectData(
  id: number | string,
  isAssignment: boolean,
  deleted?: boolean | null,
  errorHandle = true,
): Promise<ProjectAnswer> {
  // `isAssignment` must fit the id: 7 leads to `assignments/7` or to `project-offers/7`, which are
  // different records.
  const url = isAssignment ? path`/api/3.0/contractors/assignments/${id}` : path`/api/3.0/contractors/project-offers/${id}`;
  // If `deleted` is undefined or null, axios leaves it out of the address, but false is sent as
  // `deleted=false`.
  const { data } = await http.get<ProjectAnswer>(url, { answer: 'record', params: { deleted }, errorHandle });
  return data;
}

type ProjectIds = { assignment_id?: number | null; offer_id: number };

/** Returns the ids of the project's assignment and offer. There is no assignment until the offer is accepted. */
export async function fetchProjectIds(projectId: number | string): Promise<ProjectIds> {
  const { data } = await http.get<{ data: ProjectIds }>(path`/api/3.0/contractors/project-offers/project/${projectId}`, {
    answer: 'record',
  });
  // The first `data` is the response body, the second a field within it.
  return data.data;
}

export type ProjectChecklist = { title: string; checklistItems: ChecklistItemRecord[] };

/**
 * Takes the id of the project, although the address is one of assignments. An assignment's id
 * would look up the wrong checklist.
 */
export async function fetchProjectChecklist(projectId: number | string, config?: ErrorHandling): Promise<ProjectChecklist> {
  // `path` escapes only the inserted id, so the query written in the template stays a query.
  const url = path`/api/3.0/contractors/assignments/project/${projectId}/checklist?new=true`;
  // `config` comes last, so the caller's settings win over those given here.
  const { data } = await http.get<ProjectChecklist>(url, { answer: 'record', ...config });
  return data;
}

export async function fetchProjectInventory(projectId: number | string, config?: ErrorHandling): Promise<InventoryItem[]> {
  const url = path`/api/3.0/accounts/inventories/reports/${projectId}`;
  const { data } = await http.get<InventoryItem[]>(url, { answer: 'list', ...config });
  // A missing quantity becomes null, so callers have one form of "unknown" to handle. A quantity
  // of 0 stays 0, because `??` replaces only null and undefined.
  return data.map((item) => ({ ...item, quantity: item.quantity ?? null }));
}

/** Returns whether the server accepted the request. `isRepeatingProjectRemoval` includes all repetitions. */
export async function askToBeRemovedFromProject(assignmentId: number, isRepeatingProjectRemoval = false): Promise<boolean> {
  const ask = async () => {
    // Although this is a GET, it has an effect on the server, so it can't be repeated as freely as
    // the loading requests. The parameter for a series is sent only if the whole series is meant.
    const { status } = await http.get(path`/api/3.0/contractors/assignments/${assignmentId}/ask-removal`, {
      params: isRepeatingProjectRemoval ? { is_repeating_project_removal: true } : undefined,
    });
    // Only 200 counts as accepted. Another status that doesn't reject, such as 202, gives false.
    return status === 200;
  };
  // Turns loading the job into a yes or no. If it loads, the job is still there and the result is
  // false; if loading fails, `isGone` judges the error, and a 404 gives true. The arguments ask
  // for an assignment that isn't deleted and turn off `errorHandle`, since a failure is an
  // expected answer here.
  const isTakenAway = () => fetchProjectData(assignmentId, true, false, false).then(() => false, isGone);
  // The first argument names the assignment, so requests for different jobs stay apart, and the
  // choice of a single job or the series is passed separately. If the response to `ask` is lost,
  // `isTakenAway` decides: true if the job is gone, otherwise the caller gets the connection
  // error.
  return sendOnce(`removal from ${assignmentId}`, ask, isTakenAway, isRepeatingProjectRemoval);
}
