import { ORDERED_CONTACT_LENS_CORRECTION_TYPES, type ContactLensCorrection } from '@/api-sdk/fr/contactLenses'
import { BaseText } from '@/design-system'
import { useT } from '../../../typed'
import { formatCorrection } from './corrections'

/** One line for each value that corrects or fits something: a power of 0 has none. */
export function ContactLensCorrectionDetails({ correction }: { correction?: ContactLensCorrection | null }) {
  const t = useT()
  return ORDERED_CONTACT_LENS_CORRECTION_TYPES.map(
    (type) =>
      !!correction?.[type] && (
        <BaseText key={type} size="size14" color="grey700">
          {t('contactLens:variation.line', {
            label: t(`contactLens:variation.${type}`),
            value: formatCorrection(type, correction, t),
          })}
        </BaseText>
      ),
  )
}
