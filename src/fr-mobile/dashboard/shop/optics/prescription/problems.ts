import type { PrescriptionProblem } from '@/api-sdk/fr/eyewear'

type Correction = 'sphere' | 'cylinder' | 'addition'

/** What of an eye's correction can't be made. Nothing for a problem of another kind. */
export const unsupportedCorrection = ({ type }: PrescriptionProblem) =>
  /^(?:left|right)-(sphere|cylinder|addition)$/.exec(type)?.[1] as Correction | undefined

/** Not the paper itself: it stays that of another person or kind, whatever is typed. */
export const mayBeMistyped = ({ type }: PrescriptionProblem) => type !== 'beneficiary' && type !== 'type'

/** The partners help with every correction, so they are offered once. */
export function problemsToShow(problems: readonly PrescriptionProblem[], hasPartners: boolean) {
  const first = problems.find(unsupportedCorrection)
  return problems.filter((one) => !hasPartners || one === first || !unsupportedCorrection(one))
}
