import type { ReactElement } from 'react'
import type { DateValue } from '@/foundation/dates'
import { useLanguage } from '@/foundation/texts'
import { localizeDate } from '../localizeDate'
import { useT } from '../typed'
import { nextAvailabilityWording } from './nextAvailability'

interface Props {
  nextAvailability: DateValue | null | undefined
  /** Draws the words that say when. */
  accentuate: ReactElement
}

/** "Disponible demain". It goes inside a text. */
export function TherapistNextAvailabilityLabel({ nextAvailability, accentuate }: Props) {
  const t = useT()
  const language = useLanguage()
  if (!nextAvailability) return t('medicalChat:mobileClinicBooking.availabilities.noAvailability')
  return t.rich(
    `medicalChat:mobileClinicBooking.therapist.nextAvailability.${nextAvailabilityWording(nextAvailability)}`,
    { accentuate },
    {
      dayOfWeek: localizeDate(nextAvailability, 'EEEE', language),
      month: localizeDate(nextAvailability, 'MMMM', language),
    },
  )
}
