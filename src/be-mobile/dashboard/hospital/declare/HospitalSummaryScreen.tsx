import { Button, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { formatNumericDay } from '../../../formats/formats'
import { useT } from '../../../typed'
import { useHospitalStep } from './context'

const MESSAGES = {
  single: 'app:hospitalSummary.hospitalSummaryMessageSingleRoom',
  multi: 'app:hospitalSummary.hospitalSummaryMessageSharedRoom',
  home: 'app:hospitalSummary.hospitalSummaryMessageHome',
  unknown: 'app:hospitalSummary.hospitalSummaryMessageDefault',
} as const

export default function HospitalSummaryScreen() {
  const t = useT()
  const { answers, goOn } = useHospitalStep()
  const { dependent, roomType = 'unknown', plannedDate, hospital } = answers
  const send = (
    <Button size="lg" onPress={() => goOn()}>
      {t('app:hospitalSummary.hospitalSummaryMessage')}
    </Button>
  )
  return (
    <StepPage
      title={t('app:hospitalSummary.hospitalSummaryTitle')}
      subtitle={dependent?.user.firstName ?? undefined}
      footer={send}
    >
      <Text>
        {t(MESSAGES[roomType], {
          plannedDate: formatNumericDay(plannedDate),
          hospitalName: hospital?.siteName ?? '',
        })}
      </Text>
    </StepPage>
  )
}
