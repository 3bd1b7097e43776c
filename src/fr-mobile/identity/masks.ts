export const SSN_FORMAT = '9 99 99 9* 999 999 99'
export const NTT_FORMAT = '9'.repeat(10) + '*'.repeat(30)
export const IBAN_FORMAT = '**** **** **** **** **** **** ****'
/** Holds the 34 characters that some countries' numbers have. */
export const LONGEST_IBAN_FORMAT = `${IBAN_FORMAT} **** **`
export const BIC_FORMAT = '**** **** ***'

/** For display: "X", "9", "a" and "*" each take the next character, whatever it is. What doesn't fit is dropped. */
export function formatString(value: string | null | undefined, mask: string) {
  const rest = [...(value ?? '')]
  let text = ''
  for (const slot of mask) {
    if (rest.length === 0) break
    text += 'X9a*'.includes(slot) ? rest.shift() : slot
  }
  return text
}

/** Only the first four and the last three characters show. */
export function formatObfuscatedIban(iban: string) {
  const hidden = iban
    .replace(/\s/g, '')
    .replace(
      /^(\w{4})(.*)(\w{3})$/,
      (_, start, middle: string, end) => start + '*'.repeat(middle.length) + end,
    )
  // Not IBAN_FORMAT: some countries' numbers are longer, and would lose the very end that tells them apart.
  return hidden.replace(/.{4}(?=.)/g, '$& ')
}

export function formatPhoneNumber(phone?: string | null) {
  if (!phone) return null
  return phone.length === 10 ? formatString(phone, 'XX XX XX XX XX') : phone
}

/** The member's own numbers are stored with France's calling code, which nobody there writes. */
export const formatOwnPhoneNumber = (phone?: string | null) =>
  formatPhoneNumber(phone?.replace(/^\+33(?=\d{9}$)/, '0'))

/** By the start of the postal code. Monaco's numbers stay as they are. */
const OVERSEAS_CODES: Record<string, string | null> = {
  971: '590',
  972: '596',
  973: '594',
  974: '262',
  975: '508',
  976: '262',
  977: '590',
  978: '590',
  980: null,
}

/** How an island's own numbers begin. A practice there may also have one of the mainland's. */
const OVERSEAS_NUMBER = /^0(?:26[239]|508|59|639|69[0-467])/

export function formatPhoneNumberWithCountryCode(phone?: string | null, postalCode?: string | null) {
  const overseas = OVERSEAS_CODES[postalCode?.slice(0, 3) ?? '']
  if (!postalCode || overseas === null || !phone || !/^0.{9}$/.test(phone)) return formatPhoneNumber(phone)
  const code = OVERSEAS_NUMBER.test(phone) ? overseas : undefined
  return `+${code ?? '33'} ${formatString(phone.slice(1), 'X XX XX XX XX')}`
}
