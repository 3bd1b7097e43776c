export function setPageLanguage(locale: string) {
  document.documentElement.lang = locale
}
