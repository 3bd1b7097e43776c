/**
 * The number below a box's barcode, of 8 or 13 digits, or nothing. Cameras leave a leading zero out, and members type
 * the gaps.
 */
export function toProductNumber(code: string) {
  const digits = code.replace(/\s/g, '')
  if (!/^(\d{8}|\d{12,13})$/.test(digits)) return undefined
  return digits.length === 12 ? `0${digits}` : digits
}
