/** How many members Kivo has, for a slide. Written out, since a browser's first number format holds up the start. */
export function memberCount(locale: string) {
  if (/^fr|FR$/.test(locale)) return '500\u00a0000'
  return /BE$|ES$/.test(locale) ? '500.000' : '500,000'
}
