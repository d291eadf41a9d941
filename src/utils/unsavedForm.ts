type Go = () => void;

/** Leads on once the cleaner has agreed to lose what they have typed. */
export type Ask = (go: Go) => void;

/** By the keys of their screens. One may hold several: a sheet lies over what is typed beneath. */
const forms = new Map<string, readonly Ask[]>();

/** The screens whose form is over. */
const closed = new Set<string>();

/** Forms, with their screens, that know whether the device keeps all that is typed there through another log-in. */
const kept = new Set<{ key: string; isAllKept: () => boolean }>();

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
  },
  /** Whether that has happened to the form, which may close while the app is in the background. */
  isOver: (key: string) => closed.has(key),
  /** For a log-in and a log-out, which close all screens. */
  letAllGo: () => forms.clear(),
  areAny: () => forms.size > 0,
  /** Gives the way to end that. */
  keepThroughLogIn(key: string, isAllKept: () => boolean): () => void {
    const form = { key, isAllKept };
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
