/** Chooses the voice that reads out the page, and keeps the browser from offering a translation. */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code === 'xbr' ? 'pt-BR' : code;
}
