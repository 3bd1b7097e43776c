// What the checker's fields hold, and what is sent of it.
import type { PrescriptionContent } from '@/api-sdk/fr/eyewear'

const EYE_VALUES = [
  'rightEyeSphere',
  'rightEyeCylinder',
  'rightEyeCylinderAxis',
  'rightEyeCurve',
  'leftEyeSphere',
  'leftEyeCylinder',
  'leftEyeCylinderAxis',
  'leftEyeCurve',
] as const
export type EyeValue = (typeof EYE_VALUES)[number]

/** Numbers are texts here, and empty when they aren't written on the prescription. */
export interface TypedPrescription extends Record<EyeValue, string> {
  /** Null while it is no date. */
  prescriptionDate: string | null | undefined
  /** One for both eyes. */
  addition: string
}

const toText = (value: number | null | undefined) => String(value ?? '')
const toNumber = (text: string) => (text === '' ? undefined : Number(text))

/** In the order of the screen. */
export const toFields = (content: PrescriptionContent = {}): TypedPrescription => ({
  prescriptionDate: content.prescriptionDate,
  ...(Object.fromEntries(EYE_VALUES.map((name) => [name, toText(content[name])])) as Record<
    EyeValue,
    string
  >),
  addition: toText(content.rightEyeAddition ?? content.leftEyeAddition),
})

/** An emptied field also removes what was known before. */
export function toContent(
  { prescriptionDate, addition, ...eyes }: TypedPrescription,
  known?: PrescriptionContent,
): PrescriptionContent {
  return {
    ...known,
    prescriptionDate: prescriptionDate ?? undefined,
    ...Object.fromEntries(EYE_VALUES.map((name) => [name, toNumber(eyes[name])])),
    leftEyeAddition: toNumber(addition),
    rightEyeAddition: toNumber(addition),
  }
}
