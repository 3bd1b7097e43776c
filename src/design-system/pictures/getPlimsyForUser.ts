import type { PlimsyVisual } from './character'
import type { PlimsyColor } from './Plimsy'

interface Person {
  id?: string | number | null
  /** A beneficiary's `id` is the enrolment's. This one is the person's. */
  userId?: string | number | null
  type?: string | null
}

const personColors = ['green', 'indigo', 'blue', 'orange'] as const

/** The character that stands for a person: always the same one, and a baby for a child. */
export function getPlimsyForUser(person: Person | null | undefined): {
  visual: PlimsyVisual
  color: PlimsyColor
} {
  const id = String(person?.userId ?? person?.id ?? '')
  const draw = Array.from(id).reduce((sum, char) => (sum * 10 + char.charCodeAt(0)) % 8, 0)
  const adult = draw < personColors.length ? 'plimsy' : 'eggy'
  return {
    visual: person?.type === 'child' ? 'baby' : adult,
    color: personColors[draw % personColors.length] ?? 'green',
  }
}
