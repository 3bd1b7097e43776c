// A page has no jar of its own, and the local server keeps no session in a cookie.
export function clearCookies() {}
