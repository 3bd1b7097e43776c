import { applyMask } from '@/design-system/fields/mask'

export const MASKS = { nrn: '99.99.99-999.99', eid: '999-9999999-99' }

/** The national register number and the number of the identity card, as digits. */
export type ChildNumbers = Record<keyof typeof MASKS, string>

const isComplete = (numbers: ChildNumbers, name: keyof ChildNumbers) =>
  applyMask(numbers[name], MASKS[name]).masked.length === MASKS[name].length

/**
 * With half a number, the doctor can't identify the child. Under twelve many have no card, and a foreigner's has other
 * numbers: the one of the register is enough.
 */
export const areEnough = (numbers: ChildNumbers) =>
  isComplete(numbers, 'nrn') && (!numbers.eid || isComplete(numbers, 'eid'))

/** The one text in which both reach the doctor. */
export const joinNumbers = ({ eid, nrn }: ChildNumbers) =>
  `eID: ${applyMask(eid, MASKS.eid).masked} / NRN: ${applyMask(nrn, MASKS.nrn).masked}`

export function splitNumbers(ssn = ''): ChildNumbers {
  const [eid = '', nrn = ''] = ssn.includes('/') ? ssn.split('/') : []
  return { eid: applyMask(eid, MASKS.eid).unmasked, nrn: applyMask(nrn, MASKS.nrn).unmasked }
}
