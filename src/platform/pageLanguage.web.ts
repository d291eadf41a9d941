/** Sets the voice of screen readers, and stops the browser from offering a translation. */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code === 'xbr' ? 'pt-BR' : code;
}
