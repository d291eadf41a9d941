/** Elements that a key presses on any page. React Native Web supports Space only for buttons, and Enter for everything but links. */
const pressable: Readonly<Record<string, string>> = {
  ' ': ['checkbox', 'combobox', 'radio', 'switch', 'tab'].map((role) => `[role="${role}"]:not(input)`).join(),
  Enter: '[role="link"]',
};

const press = (event: KeyboardEvent) => {
  const { key, repeat, target } = event;
  const elements = pressable[key];
  if (!elements || !(target instanceof HTMLElement && target.matches(elements))) return;
  // Otherwise the screen scrolls, or a field that the press focuses receives the key, too.
  event.preventDefault();
  if (!repeat) target.click();
};

// Captured, because React Native Web stops the event for Enter.
window.addEventListener('keydown', press, true);
