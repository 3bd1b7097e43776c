// A page has no jar of its own. The app's session is in no cookie, and that of a web page isn't the app's to end.
export function clearCookies() {}
