/** From a link or a web page. Nothing for anything but a whole number above 0. */
export function toOptionNumber(value: string | null) {
  const number = Number(value)
  return Number.isInteger(number) && number > 0 ? number : undefined
}
