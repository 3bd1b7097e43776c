/** What the carrier prints on one line of its label. */
const LONGEST_LINE = 38

/** An empty line is fine. */
export const isAddressLineValid = (line: string) => line.trim().length <= LONGEST_LINE

/** Two digits for the department, "01" to "98", and three more. */
export const isPostalCodeFrench = (code: string) => /^(?:0[1-9]|[1-8]\d|9[0-8])\d{3}$/.test(code.trim())

export const isPostalCodeOneOf = (code: string, starts: readonly string[] = []) =>
  starts.some((start) => code.trim().startsWith(start))

/** France, and the places overseas that have codes of their own. */
const FRENCH = 'FR GP GF MQ RE YT PM BL MF NC PF WF'.split(' ')

/** Its postal code says nothing: Germany's, Spain's and Italy's look alike. */
export const isInFrance = ({ country }: { country?: string | null }) => !country || FRENCH.includes(country)
