import type { PrescriptionProblem } from '@/api-sdk/fr/eyewear'

type Correction = 'sphere' | 'cylinder' | 'addition'

/** What of an eye's correction can't be made. Nothing for a problem of another kind. */
export const unsupportedCorrection = ({ type }: PrescriptionProblem) =>
  /^(?:left|right)-(sphere|cylinder|addition)$/.exec(type)?.[1] as Correction | undefined

type Problems = readonly PrescriptionProblem[]

const isForAnother = ({ type }: PrescriptionProblem) => type === 'beneficiary'

/** Whether other values can help: not when the paper itself is that of another person or kind. */
export const mayBeMistyped = (problems: Problems) =>
  !problems.some(isForAnother) && problems.some(({ type }) => type !== 'type')

interface Paper {
  prescriptionId?: number
  /** The one that the member goes on with, whatever the opticians take it for. */
  confirmedId?: number
}

/** Members know their own papers: the kind of one that they have confirmed holds nothing up. */
export const problemsLeft = (problems: Problems, { prescriptionId, confirmedId }: Paper) =>
  problems.filter(({ type }) => type !== 'type' || prescriptionId !== confirmedId)

/** The partners help with every correction, so they are offered once. Of another person's paper nothing else matters. */
export function problemsToShow(problems: Problems, hasPartners: boolean) {
  if (problems.some(isForAnother)) return problems.filter(isForAnother)
  const first = problems.find(unsupportedCorrection)
  return problems.filter((one) => !hasPartners || one === first || !unsupportedCorrection(one))
}
