import { BaseText, Card } from '@/design-system'
import { useT } from '../typed'

interface Props {
  psychologicalSupport?: boolean
  /** Opens "EmergencyResources". */
  onPress(): void
}

export function EmergencySection({ psychologicalSupport, onPress }: Props) {
  const t = useT()
  return (
    <Card backgroundColor="grey50" shadow="none" onPress={onPress}>
      <BaseText weight="medium" color="grey800">
        {t(
          psychologicalSupport
            ? 'medicalChat:mobileClinicBooking.emergency.titlePsychological'
            : 'medicalChat:mobileClinicBooking.emergency.title',
        )}
      </BaseText>
      <BaseText size="size14" color="grey700" sx={{ marginTop: '$px8' }}>
        {t.rich(
          psychologicalSupport
            ? 'medicalChat:mobileClinicBooking.emergency.subtitlePsychological'
            : 'medicalChat:mobileClinicBooking.emergency.subtitle',
          { text: <BaseText size="size14" weight="medium" color="action700" /> },
        )}
      </BaseText>
    </Card>
  )
}
