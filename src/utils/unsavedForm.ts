type Go = () => void;

/** Leads on once the cleaner has agreed to lose what they have typed. */
export type Ask = (go: Go) => void;

/** By the keys of their screens. */
const forms = new Map<string, Ask>();

/** The forms that hold something typed, also while other screens lie over them. What would close one asks first. */
export const unsavedForms = {
  /** Gives the way to end that. */
  hold(key: string, ask: Ask): () => void {
    forms.set(key, ask);
    return () => {
      if (forms.get(key) === ask) forms.delete(key);
    };
  },
  has: (key: string | undefined) => key !== undefined && forms.has(key),
  /** What was typed has been sent, or given up: the form may close. */
  letGo: (key: string) => void forms.delete(key),
  /** For a log-in and a log-out, which close all screens. */
  letAllGo: () => forms.clear(),
  areAny: () => forms.size > 0,
  /** Leads on past all of these screens, each form among them being asked for. */
  leave(keys: readonly (string | undefined)[], go: Go): void {
    const [key, ...others] = keys.filter((one) => unsavedForms.has(one));
    const ask = key && forms.get(key);
    if (ask) ask(() => unsavedForms.leave(others, go));
    else go();
  },
};
