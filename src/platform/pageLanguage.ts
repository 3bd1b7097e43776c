/** Tells screen readers which language the app speaks. A phone has no such setting for a whole app. */
export function setPageLanguage(_locale: string) {}
