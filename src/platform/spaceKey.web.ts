/** Elements that the Space key presses on any page. React Native Web supports it only for buttons. */
const pressable = ['checkbox', 'combobox', 'radio', 'switch', 'tab'].map((role) => `[role="${role}"]:not(input)`).join();

window.addEventListener('keydown', (event) => {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement && target.matches(pressable))) return;
  // Otherwise the screen scrolls.
  event.preventDefault();
  if (!repeat) target.click();
});
