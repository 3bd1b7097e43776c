/*
 * Draws one pressable row with translated texts and a heart icon, and leaves the navigation to the
 * onPress of its parent.
 */
import { SelectOptionItem } from '@/design-system'
import { useT } from '../../typed'

/** A press opens "OrientationDescription". */
export function OrientationSessionCard({ onPress }: { onPress(): void }) {
  const t = useT()
  return (
    <SelectOptionItem
      title={t('medicalChat:mobileClinicBooking.orientation.card.title')}
      subtitle={t('medicalChat:mobileClinicBooking.orientation.card.subtitle')}
      decorProps={{ type: 'icon', visual: 'Heart', size: 'size32', color: 'pink500' }}
      onPress={onPress}
    />
  )
}
