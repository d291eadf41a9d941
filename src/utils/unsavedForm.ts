type Go = () => void;

/** Asks the cleaner whether to discard the changes, and calls `go` if they agree. */
export type Ask = (go: Go) => void;

/** By the route key of the screen, which may contain several forms, e.g. one in a sheet. */
const forms = new Map<string, readonly Ask[]>();

/** Route keys of screens whose form was submitted or discarded. */
const closed = new Set<string>();

/** Form with a draft on the device. `key` is its screen's route key. `keep` updates the draft, or deletes it once the form is over. */
type KeptForm = { key: string; isAllKept: () => boolean; keep: () => void };

const kept = new Set<KeptForm>();

/** Registry of forms with unsaved changes, covered ones included. Anything that would close one has to ask first. */
export const unsavedForms = {
  /** Registers a form with unsaved changes. Returns a function that removes it. */
  hold(key: string, ask: Ask): () => void {
    forms.set(key, [...(forms.get(key) ?? []), ask]);
    return () => {
      const others = (forms.get(key) ?? []).filter((one) => one !== ask);
      if (others.length > 0) forms.set(key, others);
      else forms.delete(key);
    };
  },
  has: (key: string | undefined) => key !== undefined && forms.has(key),
  /** Whether this form asks the question for its screen. Only the newest one does. */
  isAsking: (key: string, ask: Ask) => forms.get(key)?.at(-1) === ask,
  /** Lets the form close without a question, after its changes were saved or discarded. */
  letGo(key: string): void {
    forms.delete(key);
    closed.add(key);
    // Remove the draft now: in the background the screen doesn't unmount, and Android may end the app.
    for (const form of kept) if (form.key === key) form.keep();
  },
  /** Whether `letGo` was called. The screen may still be closing. */
  isOver: (key: string) => closed.has(key),
  /** Lets all screens close without a question. */
  letAllGo: () => forms.clear(),
  areAny: () => forms.size > 0,
  /** Registers a form with a draft on the device. Returns a function that removes it. */
  keepOnDevice(form: KeptForm): () => void {
    kept.add(form);
    return () => void kept.delete(form);
  },
  /** For a log-in or restart: calls `go` after asking about each form whose draft isn't complete on the device. */
  leaveForLogIn: (go: Go) =>
    unsavedForms.leave(
      [...forms.keys()].filter((key) => ![...kept].some((form) => form.key === key && form.isAllKept())),
      go,
    ),
  /** Calls `go` after asking about each form in these screens. */
  leave(keys: readonly (string | undefined)[], go: Go): void {
    const [key, ...others] = keys.filter((one) => unsavedForms.has(one));
    const ask = key && forms.get(key)?.at(-1);
    if (ask) ask(() => unsavedForms.leave(others, go));
    else go();
  },
};
