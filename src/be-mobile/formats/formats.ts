export { formatNumericDay } from '@/foundation/dates'

const inGroupsOf = (size: number) => (number: string | number) =>
  String(number)
    .match(new RegExp(`.{1,${size}}`, 'g'))
    ?.join(' ') ?? ''

/** The number on the hospital card. */
export const formatAssurCardNumber = inGroupsOf(3)

/** The number on the pharmacy card. */
export const formatAssurPharmaNumber = inGroupsOf(4)

export const formatIban = (iban: string | null | undefined) => inGroupsOf(4)(iban ?? '')

/** Groups a landline number, national or international. Any other text stays as it is. */
export const formatBelgianPhoneNumber = (text: string) =>
  text
    .replace(/^(0*\d)(\d{3})(\d{2})(\d{2})$/, '$1 $2 $3 $4')
    .replace(/^\+(\d{2})(\d)(\d{3})(\d{2})(\d{2})$/, '+$1 $2 $3 $4 $5')

/** A row's second line, such as its day and its person. What is missing leaves no gap. */
export const joinDetails = (...details: (string | null | undefined)[]) => details.filter(Boolean).join(' • ')
