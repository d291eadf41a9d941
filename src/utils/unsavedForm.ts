type Go = () => void;

/** Leads on once the cleaner has agreed to lose what they have typed. */
export type Ask = (go: Go) => void;

/** By the keys of their screens. One may hold several: a sheet lies over what is typed beneath. */
const forms = new Map<string, readonly Ask[]>();

/** The screens whose form is over. */
const closed = new Set<string>();

/** By the key of its screen: a form of which the device keeps what is typed, maybe not all of it, and nothing once it is over. */
type KeptForm = { key: string; isAllKept: () => boolean; keep: () => void };

const kept = new Set<KeptForm>();

/** The forms that hold something typed, also while other screens lie over them. What would close one asks first. */
export const unsavedForms = {
  /** Gives the way to end that. */
  hold(key: string, ask: Ask): () => void {
    forms.set(key, [...(forms.get(key) ?? []), ask]);
    return () => {
      const others = (forms.get(key) ?? []).filter((one) => one !== ask);
      if (others.length > 0) forms.set(key, others);
      else forms.delete(key);
    };
  },
  has: (key: string | undefined) => key !== undefined && forms.has(key),
  /** One question is enough for a screen: the newest form asks it. */
  isAsking: (key: string, ask: Ask) => forms.get(key)?.at(-1) === ask,
  /** What was typed has been sent, or given up: the form may close. */
  letGo(key: string): void {
    forms.delete(key);
    closed.add(key);
    // In the background the screen doesn't go, and Android may end the app there.
    for (const form of kept) if (form.key === key) form.keep();
  },
  /** Whether that has happened to the form, whose screen may still be on its way out. */
  isOver: (key: string) => closed.has(key),
  /** For a log-in and a log-out, which close all screens. */
  letAllGo: () => forms.clear(),
  areAny: () => forms.size > 0,
  /** Gives the way to end that. */
  keepOnDevice(form: KeptForm): () => void {
    kept.add(form);
    return () => void kept.delete(form);
  },
  /** Leads on to another log-in or start of the app, each form being asked for that doesn't outlive it. */
  leaveForLogIn: (go: Go) =>
    unsavedForms.leave(
      [...forms.keys()].filter((key) => ![...kept].some((form) => form.key === key && form.isAllKept())),
      go,
    ),
  /** Leads on past all of these screens, each form among them being asked for. */
  leave(keys: readonly (string | undefined)[], go: Go): void {
    const [key, ...others] = keys.filter((one) => unsavedForms.has(one));
    const ask = key && forms.get(key)?.at(-1);
    if (ask) ask(() => unsavedForms.leave(others, go));
    else go();
  },
};
