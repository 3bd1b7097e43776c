import type { ContactLensCorrection, CorrectionType } from '@/api-sdk/fr/contactLenses'
import { formatNumber } from '@/foundation/money'
import { currentLocale } from '@/foundation/texts'
import type { FrT, FrTextKey } from '../../../typed'

const inDioptres = (value: string | number) =>
  `${formatNumber(Number(value), currentLocale(), { minimumFractionDigits: 2, maximumFractionDigits: 2 })}\u00a0d`
const withSign = (value: string | number) => (Number(value) > 0 ? '+' : '') + inDioptres(value)
const inMillimetres = (value: string | number) => `${formatNumber(Number(value), currentLocale())}\u00a0mm`

const formats: Record<CorrectionType, (value: string | number, t: FrT) => string> = {
  power: withSign,
  cylinder: inDioptres,
  axis: (value) => `${value}°`,
  // "low" or "high" is what the box says, in every language.
  addition: (value) => (Number.isNaN(Number(value)) ? String(value) : withSign(value)),
  nd: (value, t) => t(value === 'N' ? 'contactLens:variation.near' : 'contactLens:variation.distance'),
  radius: inMillimetres,
  diameter: inMillimetres,
  color: String,
}

/** A value of a lens as an optician writes it: "-1,75 d", "90°". Nothing for one that isn't set. */
export function formatCorrection(
  type: CorrectionType,
  correction: ContactLensCorrection,
  t: FrT,
): string | undefined {
  const value = correction[type]
  return value === undefined || value === null || value === '' ? undefined : formats[type](value, t)
}

const namesOnTheBox: { [Type in CorrectionType]?: FrTextKey } = {
  power: 'contactLens:variation.powerSubLabel',
  radius: 'contactLens:variation.radiusSubLabel',
  diameter: 'contactLens:variation.diameterSubLabel',
}

/** "Sphère (PWR)", for somebody who reads it off their box. */
export function correctionLabel(type: CorrectionType, t: FrT) {
  const label = t(`contactLens:variation.${type}`)
  const nameOnTheBox = namesOnTheBox[type]
  return nameOnTheBox ? `${label} (${t(nameOnTheBox)})` : label
}
