/*
 * Defines the shape of the open project and converts the server's answer to it. The table of
 * fields drives three things: the state type, the values before loading, and the reading of an
 * answer. Fields that don't map one to one to a server key are declared beside the table and
 * filled in by projectFromServer. That function layers its result: first the initial record, then
 * the table's fields, then the derived ones, so later layers win.
 */
import type { Dayjs } from 'dayjs';
import type { PreviewImage, ProjectAnswer } from '../services/projects';
import type { RotamintAssignees, RotamintEmployees, RotamintIntegration } from '../services/rotamint';
import { initialValues, readAnswer, type ServerFields, type Stored } from './serverFields';

/**
 * Each row has the server's key, the value before loading, and sometimes a default. The initial
 * value is no default: if the server leaves out projectTags, tags becomes undefined after loading,
 * not an empty array. Only checklistItemsTotal has a default, so it falls back to 0. A boolean
 * initial value also makes readAnswer convert flags: completedOnRotamint turns 1 into true,
 * whereas isAssignment starts as null and keeps a 1 as it is. price and priceOnly read the same
 * key and differ only before loading.
 */
const fields = {
  id: ['id', null],
  priceLocalized: ['priceLocalized', null],
  projectId: ['projectId', null],
  projectSummary: ['projectSummary', null],
  notes: ['notes', ''],
  previewImages: ['previewImages', []],
  checklistItemsChecked: ['checklistItemsChecked', 0],
  checklistItemsTotal: ['checklistItemsTotal', 0, 0],
  checklistTitle: ['checklistTitle', null],
  checklistId: ['checklistId', null],
  imageCounter: ['imageCounter', 0],
  propertyAddress: ['propertyAddress', null],
  propertyAlias: ['propertyAlias', null],
  propertyId: ['propertyId', null],
  propertyOwnerName: ['propertyOwnerName', undefined],
  propertyUserId: ['propertyUserID', undefined],
  price: ['priceOnly', undefined],
  bedrooms: ['bedrooms', undefined],
  beds: ['beds', undefined],
  bathrooms: ['bathrooms', undefined],
  cleanerNotes: ['cleanerNotes', undefined],
  projectNotes: ['projectNotes', undefined],
  cleanerDescription: ['cleaner_description', undefined],
  chargeType: ['chargeType', null],
  fromMarketpalce: ['fromMarketpalce', null],
  formattedNextBookingStart: ['formattedNextBookingStart', null],
  minHourlyAssignmentDuration: ['minHourlyAssignmentDuration', null],
  maxHourlyAssignmentDuration: ['maxHourlyAssignmentDuration', null],
  isAssignment: ['isAssignment', null],
  propertyDescription: ['property_description', null],
  nextBookingStart: ['nextBookingStart', null],
  nextBookingDuration: ['nextBookingDuration', null],
  projectStart: ['projectStart', null],
  projectEnd: ['projectEnd', undefined],
  propertyTimezone: ['propertyTimezone', null],
  allowComplete: ['allowComplete', undefined],
  completed: ['completed', undefined],
  cleanerStartTime: ['cleanerStartTime', null],
  completedChecklistRequired: ['completedChecklistRequired', false],
  completedInventoryRequired: ['completedInventoryRequired', false],
  startTime: ['start_time', null],
  startDate: ['start_date', null],
  endTime: ['end_time', null],
  endDate: ['end_date', null],
  propertyAccessIntegration: ['propertyAccessIntegration', null],
  beginTimeIso: ['begin_time_iso', null],
  endTimeIso: ['end_time_iso', undefined],
  guests: ['guests', null],
  latitude: ['latitude', null],
  longitude: ['longitude', null],
  assignmentStartedDate: ['assignmentStartedDate', undefined],
  formattedAssignmentStartedDate: ['formattedAssignmentStartedDate', undefined],
  assignmentStartedTime: ['assignmentStartedTime', undefined],
  assignmentCompletedDate: ['assignmentCompletedDate', undefined],
  formattedAssignmentCompletedDate: ['formattedAssignmentCompletedDate', undefined],
  assignmentCompletedTime: ['assignmentCompletedTime', undefined],
  hostHasEnhancedCleaningBadge: ['hostHasEnhancedCleaningBadge', false],
  completedOnRotamint: ['completedOnRotamint', false],
  isRepeatingSpecialProject: ['isRepeatingSpecialProject', false],
  projectType: ['projectType', null],
  status: ['status', null],
  projectStatus: ['projectStatus', null],
  tags: ['projectTags', []],
  propertyColor: ['propertyColor', null],
  isCleanerEnabledOnProperty: ['isCleanerEnabledOnProperty', null],
  deletedAt: ['deleted_at', null],
  allowedStartDate: ['allowed_start_date', null],
  allowedStartTime: ['allowed_start_time', null],
  wifiName: ['wifi_network', null],
  wifiPassword: ['wifi_password', null],
  priceOnly: ['priceOnly', null],
  allowCleanerAddChecklistItems: ['allow_cleaner_add_checklist_items', false],
  booking: ['booking', null],
  propertyIsDeleted: ['propertyIsDeleted', false],
  associatedProject: ['associatedProject', null],
  createdFromProblem: ['createdFromProblem', null],
  earnings: ['earnings', undefined],
  nextBooking: ['nextBooking', null],
  previousBooking: ['previousBooking', null],
  paymentRequests: ['paymentRequests', []],
} satisfies ServerFields<ProjectAnswer>;

/** The open project: an assignment, or an offer that isn't accepted yet. */
export type ProjectState = Stored<ProjectAnswer, typeof fields> & {
  /**
   * The server sends one id for both kinds of project. An answer with id 7 and a truthy
   * isAssignment gives 7 here and null in projectOfferId; otherwise it is the other way round.
   */
  assignmentId: number | null;
  /**
   * The accept and reject dialogs set this too, and clear it when they close.
   */
  projectOfferId: number | null;
  /** Project of the offer that is being answered. The server reports the offer's outcome by this id. */
  offeredProjectId: number | null;
  /**
   * Read from accessCode, or from access_code if the first is empty or missing. It is undefined
   * after loading if the answer has neither, so check for more than null.
   */
  accessCode: string | null | undefined;
  /** When the cleaner started. They may change it when they complete the job. */
  startedAt: string | Dayjs | null | undefined;
  /** The server's start time, without the cleaner's change. */
  recordedStart: string | Dayjs | null | undefined;
  /**
   * Not read from the answer. Each setProject puts it back to null, and updateFinishedAt fills it.
   */
  finishedAt: Dayjs | null;
  /**
   * Absent until updateChangeReason sets it. The next setProject drops it again, because the
   * initial record has no such field.
   */
  changeReason?: string;
  /** Always null. The start time is in `beginTimeIso`. */
  startTimeIso: string | null;
  images: PreviewImage[];
  /**
   * setProject also ends the loading state, because a new record starts with false.
   */
  loading: boolean;
  /**
   * Loading a project closes both dialogs, because the new record takes their initial false.
   */
  showConfirmAcceptModal: boolean;
  showConfirmRejectModal: boolean;
  /**
   * The answer can carry this under either of two keys. The fallback uses `??`, so an explicit
   * false under the first key stands and only null or undefined moves on to the second.
   */
  isRotamintIntegratedContractor?: boolean;
  rotamintIntegration?: RotamintIntegration | null;
  /**
   * Holds just the `assignees` part of the response, while the employees below are stored as a
   * whole response.
   */
  rotamint_project_assignees: RotamintAssignees['assignees'];
  rotamint_employees: RotamintEmployees;
};

/**
 * Serves as the reducer's initial state and as the base of each record from the server. Arrays and
 * objects that the answer doesn't replace are shared between these records, so change them only
 * inside a reducer, where Immer copies them first.
 */
export const initialProject: ProjectState = {
  ...initialValues(fields),
  assignmentId: null,
  projectOfferId: null,
  offeredProjectId: null,
  accessCode: null,
  startedAt: null,
  recordedStart: null,
  finishedAt: null,
  startTimeIso: null,
  images: [],
  loading: false,
  showConfirmAcceptModal: false,
  showConfirmRejectModal: false,
  rotamint_project_assignees: [],
  rotamint_employees: {},
};

/** Returns a complete record, so that nothing of the previous project remains. */
export const projectFromServer = (answer: ProjectAnswer): ProjectState => ({
  ...initialProject,
  ...readAnswer(answer, fields),
  assignmentId: answer.isAssignment ? answer.id : null,
  projectOfferId: answer.isAssignment ? null : answer.id,
  accessCode: answer.accessCode || answer.access_code,
  startedAt: answer.startedAt,
  recordedStart: answer.startedAt,
  isRotamintIntegratedContractor: answer.isRotamintIntegratedContractor ?? answer.isVelmoraIntegratedContractor,
  rotamintIntegration: answer.rotamintIntegration ?? answer.velmoraIntegration,
});
