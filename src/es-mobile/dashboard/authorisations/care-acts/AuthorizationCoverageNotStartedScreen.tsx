import { Button, Text } from '@/design-system'
import { useCloseOnDay } from '@/shared/common-mobile/navigation/useCloseOnDay'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { parseDate } from '@/foundation/dates'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT, type EsScreen } from '../../../typed'

export default function AuthorizationCoverageNotStartedScreen({
  route,
}: EsScreen<'AuthorizationCoverageNotStarted'>) {
  const { coverageStartDate } = route.params
  useCloseOnDay(coverageStartDate)
  const t = useT()
  const { displayIntercomHome } = useDisplayIntercom()
  return (
    <StepPage
      title={t('app:coverage.notStarted.title')}
      emoji="📅"
      footer={
        <Button size="lg" onPress={displayIntercomHome}>
          {t('app:authorization.coverageNotStarted.chatWithUs')}
        </Button>
      }
    >
      <Text>{t('app:authorization.coverageNotStarted.start', { date: parseDate(coverageStartDate) })}</Text>
      <Text>{t('app:authorization.coverageNotStarted.prepareCareAct')}</Text>
    </StepPage>
  )
}
