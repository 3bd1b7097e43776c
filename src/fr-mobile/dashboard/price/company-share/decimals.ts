type Missing = null | undefined

export const parseDecimal = <Value extends string | number | Missing>(value: Value, digits = 2) =>
  (value == null ? value : Number(Number(value).toFixed(digits))) as Value extends Missing ? Value : number

/** "50", "12.50": whole, or with all its digits. */
export function formatDecimal(value: string | number | Missing, digits = 2) {
  if (value == null) return null
  const number = parseDecimal(value, digits)
  return Number.isInteger(number) ? String(number) : number.toFixed(digits)
}
