// Which step of an order of glasses follows which.
import type { PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import type { EyewearBeneficiaryEligibility, EyewearFrame } from '@/api-sdk/fr/glasses'

type Frame = Pick<EyewearFrame, 'forKid' | 'clipOnAvailable'>

const isChild = ({ type }: EyewearBeneficiaryEligibility) => type === 'child'

/**
 * Who may be asked about. An adult's frame that was chosen for a child is offered to everybody: a link says so too
 * easily, and young adults wear adults' frames.
 */
export function wearersOf(
  { forKid: isKidFrame }: Frame,
  forKid: boolean,
  family: readonly EyewearBeneficiaryEligibility[],
) {
  if (forKid && !isKidFrame) return family
  const wearers = family.filter((one) => isChild(one) === isKidFrame)
  return wearers.some(({ canSubmitOrder }) => canSubmitOrder) ? wearers : family
}

/** After it is known who will wear them. */
export function firstOption({ forKid, clipOnAvailable }: Frame) {
  if (!forKid) return 'EyewearCheckoutBlueFilterOption'
  return clipOnAvailable ? 'EyewearCheckoutClipOnOption' : 'EyewearCheckoutPrescription'
}

export const afterBlueFilter = ({ clipOnAvailable }: Frame) =>
  clipOnAvailable ? 'EyewearCheckoutClipOnOption' : 'EyewearCheckoutPrescription'

/** A problem is told, with its way out, where the paper was chosen. */
export function afterCheck({ forKid }: Frame, problems: readonly PrescriptionProblem[]) {
  if (problems.length) return 'EyewearCheckoutPrescription'
  return afterPrescription({ forKid })
}

/** The distance between a child's pupils isn't written on the prescription. */
export const afterPrescription = ({ forKid }: Pick<Frame, 'forKid'>) =>
  forKid ? 'EyewearCheckoutPupillaryDistance' : 'EyewearCheckoutDelivery'
