type Value = string | null | undefined

const CHECK_LETTERS = 'TRWAGMYFPDXBNJZSQVHLCKE'
const CONTROL_LETTERS = 'JABCDEFGHI'
const FOREIGNERS_LETTERS = 'XYZ'

/** Null means "not given" and passes. A value that is missing or blank doesn't. */
const unlessNull = (isValid: (text: string) => boolean) => (value: Value) =>
  value === null || (Boolean(value?.trim()) && isValid(value ?? ''))

/** A citizen's DNI, or a foreigner's NIE, whose first letter stands for a digit. */
function isPersonNIF(text: string) {
  const digits = text.replace(/^[XYZ]/, (letter) => String(FOREIGNERS_LETTERS.indexOf(letter)))
  const number = /^\d+/.exec(digits.slice(0, 8))?.[0]
  return text.length === 9 && number !== undefined && CHECK_LETTERS[Number(number) % 23] === text[8]
}

function isCompanyNIF(text: string) {
  if (!/^[A-Z]\d{7}[\dA-J]$/.test(text)) return false
  const doubled = (digit: number) => (digit < 5 ? 2 * digit : 2 * digit - 9)
  const sum = Array.from(text.slice(1, 8), Number).reduce(
    (all, digit, index) => all + (index % 2 ? digit : doubled(digit)),
    0,
  )
  const control = (10 - (sum % 10)) % 10
  return text[8] === String(control) || text[8] === CONTROL_LETTERS[control]
}

export const esFieldValidators = {
  postalCode: unlessNull((text) => /^\d{5}$/.test(text)),
  passportNumber: (value: Value) => typeof value === 'string' && value.length >= 7 && value.length <= 9,
  personNIF: unlessNull(isPersonNIF),
  /** Stands in for the number of somebody who has none yet. */
  fakeNIF: unlessNull((text) => text.length === 9 && text.startsWith('!')),
  companyNIF: unlessNull(isCompanyNIF),
  phoneNumber: unlessNull((text) => /^\+\d{11,12}$/.test(text)),
}
