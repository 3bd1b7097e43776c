import type { ReactElement } from 'react'
import { formatDate, type DateValue } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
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
  const today = useToday()
  if (!nextAvailability) return t('medicalChat:mobileClinicBooking.availabilities.noAvailability')
  const wording = nextAvailabilityWording(nextAvailability, today)
  if (!wording) return null
  return t.rich(
    `medicalChat:mobileClinicBooking.therapist.nextAvailability.${wording}`,
    { accentuate },
    {
      dayOfWeek: formatDate(nextAvailability, 'dddd'),
      month: formatDate(nextAvailability, 'mmmm'),
    },
  )
}
