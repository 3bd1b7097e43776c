/** The countries that can be paid by a transfer in euros, by the length of their account numbers. */
const COUNTRIES_BY_LENGTH: Record<number, string | undefined> = {
  15: 'NO',
  16: 'BE',
  18: 'DK FI NL',
  19: 'MK SI',
  20: 'AT EE LT LU',
  21: 'CH HR LI LV',
  22: 'BG DE GB IE ME RS VA',
  23: 'GI',
  24: 'AD CZ ES MD RO SE SK',
  25: 'PT',
  26: 'IS',
  27: 'FR GR IT MC SM',
  28: 'AL CY HU PL',
  31: 'MT',
}

export const compactIban = (text: string) => text.replace(/\s/g, '').toUpperCase()

/** Checks the country's length and the check digits. Blanks and case don't count. */
export function isIbanValid(text: string) {
  const iban = compactIban(text)
  if (!/^[A-Z]{2}\d{2}[A-Z\d]+$/.test(iban)) return false
  if (!COUNTRIES_BY_LENGTH[iban.length]?.includes(iban.slice(0, 2))) return false
  const signs = (iban.slice(4) + iban.slice(0, 4)).split('')
  return signs.reduce((rest, sign) => Number(`${rest}${parseInt(sign, 36)}`) % 97, 0) === 1
}
