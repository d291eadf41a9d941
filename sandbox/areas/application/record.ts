/** Change that the reviewers request. */
export type Revision = { name: string; revision: string; completed_at: string | null };

/** The reviewers' next decision. An object requests a change. */
export type Verdict = 'approve' | 'more references' | 'refuse' | Omit<Revision, 'completed_at'>;

export type ReferenceRequest = { id: number; contact_name: string; contact_information: string; completed: 0 | 1 };

/** Returns an approved application. */
export const createApplication = () => ({
  application: {
    id: 31,
    personal_information_step: 5,
    personal_information_status: 1,
    revisions: [] as Revision[],
    references_approved_by_admin: 1,
    application_denied: false,
    picture_full_url: '' as string | null,
    agree_to_work_photos_guideline: true,
  },
  applicationAnswers: {
    experience: null as Record<string, unknown> | null,
    serviceArea: null as Record<string, unknown> | null,
    profile: {} as Record<string, string | null>,
  },
  referenceRequests: [] as ReferenceRequest[],
  /** Result of the automatic check of profile pictures. */
  pictureFindings: { has_faces: true, faces_count: 1 } as Record<string, boolean | number>,
  /** The reviewers' next decisions, in order. When none is left, they approve. */
  verdicts: [] as Verdict[],
});

/** Returns an empty application. Profile pictures cause a warning, and the reviewers request one change before they approve. */
export const newApplication = () => {
  const { application, ...answers } = createApplication();
  return {
    ...answers,
    pictureFindings: { has_faces: true, faces_count: 1, may_have_sunglasses: true },
    verdicts: [{ name: 'UPDATE_SHORT_BIO', revision: 'Please tell customers which kinds of homes you have cleaned.' }] as Verdict[],
    application: { ...application, personal_information_step: 1, references_approved_by_admin: 0, agree_to_work_photos_guideline: false },
  };
};
