export type ProjectType = { id: number; key?: string; translated_key: string };

export type ProjectStatus = 'requested' | 'not_started' | 'in_progress' | 'completed';

/** What the lists and the agenda show of an offer or an assignment. */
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
  project_type: string;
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

/** A guest's stay at the property. */
export type Booking = {
  customer_name?: string | null;
  extra_fields?: { customer_information?: { firstName?: string; lastName?: string; emails?: string[]; phones?: string[] } | null } | null;
  guests_adults?: number | null;
  guests_children?: number | null;
  guests_infants?: number | null;
  qtyNights: number;
  begin_ymd: string;
  pets?: number | null;
};

/** How the property's keys are handed over; `extra_data` is a JSON text. */
export type PropertyAccessIntegration = {
  platform_id: number;
  platform_name?: string;
  listing_id: string | number;
  url?: string | null;
  extra_data?: string | null;
};

export type Earnings = {
  total: { amount: string };
  project: { amount: string; time_spent?: string | null };
  performance_bonus?: { amount: string; amount_raw: number } | null;
  tipping?: { amount: string; amount_raw: number } | null;
};

export type PreviewImage = { id?: number; small: string; full: string };

export type PaymentRequestItem = { title: string; description: string; quantity: number; unitPrice: number | string; index?: number };

/** The cleaner's request to be paid back what the job cost. */
export type PaymentRequest = {
  id: number;
  status: { label: 'draft' | 'pending' | 'accepted' | 'rejected' | 'canceled'; token: string };
  draft?: { items?: PaymentRequestItem[]; files?: string[] } | null;
  items?: PaymentRequestItem[];
  files?: { id: number; path: string }[];
  totalAmount?: number;
  currencySymbol?: string;
  requestedAt?: string | null;
};

export type RotamintIntegration = { user_id: number; access_token: string };

/** What the partner API tells of the people who do a job. */
export type RotamintAssignees = { assignees: { id: number; first_name: string; last_name: string; photo_url?: string | null }[] };

export type RotamintEmployees = {
  employees?: { id: number; first_name: string; last_name: string; full_photo_url?: string | null }[];
  crews?: { id: number; name: string; members: { id: number }[] }[];
  company_name?: string;
};

/** One assignment, or one offer that isn't accepted yet, as the platform sends it. */
export type ProjectAnswer = {
  id: number;
  isAssignment: boolean;
  projectId: number;
  status: string;
  projectStatus: ProjectStatus;
  projectType: ProjectType | null;
  projectTags: string[];
  projectSummary: string | null;
  projectStart: string;
  projectEnd: string;
  start_time: string;
  start_date: string;
  end_time: string;
  end_date: string;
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
  propertyOwnerName: string;
  propertyUserID: number;
  propertyTimezone: string | null;
  propertyColor: string | null;
  propertyIsDeleted: boolean;
  isCleanerEnabledOnProperty: boolean;
  latitude: number | null;
  longitude: number | null;
  bedrooms?: number | null;
  beds?: number | null;
  bathrooms?: number | null;
  accessCode?: string | null;
  access_code?: string | null;
  propertyAccessIntegration: PropertyAccessIntegration | null;
  wifi_network: string | null;
  wifi_password: string | null;
  checklistId: number | null;
  checklistTitle: string | null;
  checklistItemsChecked: number;
  checklistItemsTotal: number;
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
  nextBookingDuration: string | number | null;
  guests: number | null;
  isRepeatingSpecialProject: boolean;
  fromMarketpalce: boolean;
  hostHasEnhancedCleaningBadge: boolean;
  associatedProject: { contractorName: string; contractorUserId: number; cleaningProject: CalendarEvent | null } | null;
  createdFromProblem: { id: number; title: string } | null;
  deleted_at: string | null;
  completedOnRotamint: boolean;
  isRotamintIntegratedContractor?: boolean;
  /** Older answers name the sibling scheduling app so. */
  isVelmoraIntegratedContractor?: boolean;
  rotamintIntegration?: RotamintIntegration | null;
  velmoraIntegration?: RotamintIntegration | null;
};
