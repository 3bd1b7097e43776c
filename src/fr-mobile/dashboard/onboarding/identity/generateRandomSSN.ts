const upTo = (most: number) => 1 + Math.floor(Math.random() * most)

/** A number that could be somebody's, for staff who try the onboarding out. */
export function generateRandomSSN() {
  const parts: [value: number, digits: number][] = [
    [upTo(2), 1],
    [59 + upTo(40), 2], // born from 1960 to 1999
    [upTo(12), 2],
    [upTo(19), 2],
    [upTo(900), 3],
    [upTo(999), 3],
  ]
  const body = parts.map(([value, digits]) => String(value).padStart(digits, '0')).join('')
  return body + String(97 - (Number(body) % 97)).padStart(2, '0')
}
