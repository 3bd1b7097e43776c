import { useMemo } from 'react'
import { BookingConfigurationContext } from '@/shared/clinic/booking/BookingConfiguration'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useT } from '../../../typed'

const NUMBERS = [
  { number: '15', kind: 'medical' },
  { number: '3114', kind: 'suicidePrevention' },
] as const

export default function ClinicBookingNavigator() {
  const t = useT()
  const france = useMemo(
    () => ({
      emergencyNumbers: NUMBERS.map(({ number, kind }) => ({
        number,
        name: t(`app:emergencyNumbers.${kind}.name`),
        description: t(`app:emergencyNumbers.${kind}.description`),
      })),
    }),
    [t],
  )
  return (
    <BookingConfigurationContext value={france}>
      <Stack />
    </BookingConfigurationContext>
  )
}
