import { Alert, Button, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getErrorMessage } from '../../../identity/apiErrors'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { LogoutButton } from '../../help-center/sections/LogoutButton'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { AccountButton } from './AccountButton'
import { useGetHelpWithOverlappingCoverage } from './useGetHelpWithOverlappingCoverage'
import { useGoOnOnceOver } from './useGoOnOnceOver'

const TEXTS = 'onboarding:employeeStillCovered'

/** Which former job stands in the way of the new cover, and the help of somebody who can settle it. */
export default function StillCoveredScreen({
  route,
}: FrScreen<'EmployeeStillInsuredInPreviousCompany' | 'EmployeeStillExemptedInPreviousCompany'>) {
  useGoOnOnceOver(route.name)
  const t = useT()
  const open = useOpen()
  const contactUs = useContactUs()
  const { user, currentInvitedState, activeEmployeeState, activeExemptedState } = useResumeState()
  const isInsured = route.name === 'EmployeeStillInsuredInPreviousCompany'
  const kind = isInsured ? 'insured' : 'exempted'
  const former = isInsured ? activeEmployeeState : activeExemptedState
  const endDate = isInsured ? former?.employeeTerminationDate : former?.endDate
  const [oldest, newest] = [former?.employmentId, currentInvitedState?.employmentId]
  const help = useGetHelpWithOverlappingCoverage(user.id, oldest, newest)
  const startDate = currentInvitedState?.startDate
  const context = user.guessGender
  const company = former?.companyDisplayName ?? t(`${TEXTS}.formerEmployer`)
  const newCompany = currentInvitedState?.companyDisplayName ?? t(`${TEXTS}.newEmployer`)

  /** Support can't look up a job without its id, so the member writes in their own words. */
  const askForHelp =
    oldest && newest
      ? help.getHelpWithOverlappingCoverage
      : () => contactUs({ page: 'employee_still_insured_or_exempted' })

  return (
    <StepPage
      emoji="📅"
      title={t(`${TEXTS}.${kind}.title`, { company, context })}
      leftItem={null}
      rightItem={<LogoutButton />}
      footer={
        <>
          {help.failure ? (
            <Text role="alert" color="warning700HighContrast">
              {getErrorMessage(help.failure, t)}
            </Text>
          ) : null}
          {!help.isSuccess && (
            <Button size="lg" progress={help.isLoading} onPress={askForHelp}>
              {t(`${TEXTS}.cta`)}
            </Button>
          )}
          <AccountButton />
          <Button variant="plain" onPress={open('PolicyEndedHelp')}>
            {t(`${TEXTS}.${kind}.endsEarlier`)}
          </Button>
        </>
      }
    >
      <Text color="grey800">
        {endDate ? t(`${TEXTS}.${kind}.until`, { endDate }) : t(`${TEXTS}.${kind}.withoutEnd`)}{' '}
        {startDate ? t(`${TEXTS}.overlap`, { company: newCompany, startDate, context }) : null}
      </Text>
      {help.isSuccess ? (
        <Alert
          isAnswer
          variant="positive"
          title={t(`${TEXTS}.asked.title`)}
          description={t(`${TEXTS}.asked.message`)}
        />
      ) : (
        <Text color="grey800">{t(`${TEXTS}.help`)}</Text>
      )}
    </StepPage>
  )
}
