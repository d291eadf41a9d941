type Go = () => void;
type Ask = (go: Go) => void;

let askFirst: Ask | undefined;

/** For a form with something typed: asks before anything outside it leads away. Gives the way to end that. */
export function guardForm(ask: Ask): () => void {
  askFirst = ask;
  return () => {
    if (askFirst === ask) askFirst = undefined;
  };
}

/** Leads away from whatever is open, as a tapped push message or link does. */
export const leaveForm = (go: Go) => (askFirst ? askFirst(go) : go());
