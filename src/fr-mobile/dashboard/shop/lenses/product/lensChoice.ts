// What a member chooses for one eye, on the page of a lens.
import {
  ORDERED_CONTACT_LENS_CORRECTION_TYPES,
  type ContactLensCorrection,
  type ContactLensProduct,
  type CorrectionType,
} from '@/api-sdk/fr/contactLenses'

type Lens = Pick<ContactLensProduct, 'corrections'>

export interface EyeChoice {
  values: ContactLensCorrection
  /** As long as nothing was chosen, one that has begun to fill in an eye wants a box for it. */
  boxes?: number
}

const madeIn = ({ corrections }: Lens, type: CorrectionType) => corrections?.[type] ?? []

export const typesToChoose = (lens: Lens) =>
  ORDERED_CONTACT_LENS_CORRECTION_TYPES.filter((type) => madeIn(lens, type).length > 1)

/** What every lens of this product has in common. */
export const fixedValues = (lens: Lens): ContactLensCorrection =>
  Object.fromEntries(
    ORDERED_CONTACT_LENS_CORRECTION_TYPES.flatMap((type) => {
      const [only, ...others] = madeIn(lens, type)
      return only === undefined || others.length ? [] : [[type, only]]
    }),
  )

/**
 * The lens of a scanned box, say. Nothing on it tells for which eye it is, so each eye gets none until the member
 * chooses how many. A value in which the product isn't made is left open.
 */
export const choiceOf = (lens: Lens, lensAtHand: ContactLensCorrection | undefined): EyeChoice => ({
  boxes: lensAtHand && 0,
  values: Object.fromEntries(
    typesToChoose(lens).flatMap((type) => {
      const value = madeIn(lens, type).find((made) => String(made) === String(lensAtHand?.[type]))
      return value === undefined ? [] : [[type, value]]
    }),
  ),
})

/** Whoever corrects the value of an eye wants a box for it, also after a scan. */
export const withValue = (
  { values, boxes }: EyeChoice,
  type: CorrectionType,
  value: string | number,
): EyeChoice => ({ boxes: boxes || undefined, values: { ...values, [type]: value } })

export const boxesOf = ({ values, boxes }: EyeChoice) => boxes ?? (Object.keys(values).length ? 1 : 0)

/** Nothing while a value is missing. */
export const chosenCorrection = (lens: Lens, { values }: EyeChoice): ContactLensCorrection | undefined =>
  typesToChoose(lens).every((type) => type in values) ? { ...fixedValues(lens), ...values } : undefined
