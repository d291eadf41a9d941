/** What Space presses on any page. The toolkit leaves all but buttons to Enter. */
const pressable = ['checkbox', 'combobox', 'radio', 'switch', 'tab'].map((role) => `[role="${role}"]:not(input)`).join();

window.addEventListener('keydown', (event) => {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement && target.matches(pressable))) return;
  // Else the screen scrolls.
  event.preventDefault();
  if (!repeat) target.click();
});
