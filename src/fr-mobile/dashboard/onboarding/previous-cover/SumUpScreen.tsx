import type { ReactNode } from 'react'
import { Button, Card, HeadingNext, Text, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../typed'
import { LogoutButton } from '../../help-center/sections/LogoutButton'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { getAnsweredSteps } from '../steps'
import { useResumeState } from '../useResumeOnboardingStateQuery'
import { AccountButton } from './AccountButton'
import { InsuredCover } from './InsuredCover'
import { InvitedCover } from './InvitedCover'
import { useGoOnOnceOver } from './useGoOnOnceOver'

const TEXTS = 'onboarding:beneficiaryAndInvitedSumUpScreen'

/** A relative's contract covers the member, and so would the new company's: both, with what they cost. */
export default function BeneficiaryAndInvitedSumUp({ navigation }: FrScreen<'BeneficiaryAndInvitedSumUp'>) {
  useGoOnOnceOver('BeneficiaryAndInvitedSumUp')
  const t = useT()
  const contactUs = useContactUs()
  const resumeState = useResumeState()
  const { user, currentInvitedState, activeBeneficiaryState } = resumeState
  const startDate = currentInvitedState?.startDate
  const lastDay = activeBeneficiaryState?.endDate
  const company = currentInvitedState?.companyDisplayName ?? t(`${TEXTS}.newEmployer`)
  const holder = activeBeneficiaryState?.primaryUserFirstName ?? t(`${TEXTS}.relative`)

  return (
    <StepPage
      emoji="🤝"
      title={t(`${TEXTS}.title`, { holder, context: user.guessGender })}
      subtitle={t(`${TEXTS}.subtitle`, { company })}
      leftItem={null}
      rightItem={<LogoutButton />}
      footer={
        <>
          <Button size="lg" onPress={() => navigation.reset({ routes: getAnsweredSteps(resumeState) })}>
            {t(`${TEXTS}.cta`, { company })}
          </Button>
          <AccountButton />
          <Button
            variant="plain"
            onPress={() => contactUs({ page: 'beneficiary_and_invited_sum_up', userRole: 'member' })}
          >
            {t(`${TEXTS}.question`)}
          </Button>
        </>
      }
    >
      <Cover title={t(`${TEXTS}.now`)}>
        <InsuredCover user={user} />
        {lastDay ? (
          <Text>{t('onboarding:employeeStillCovered.insured.until', { endDate: lastDay })}</Text>
        ) : null}
      </Cover>
      <Cover title={startDate ? t(`${TEXTS}.startsOn`, { startDate }) : t(`${TEXTS}.soon`)}>
        <InvitedCover user={user} companyName={company} />
      </Cover>
      {/* Whoever stays out for a cover that ends has none after it. */}
      {!lastDay && <Text color="grey800">{t(`${TEXTS}.exemption`)}</Text>}
    </StepPage>
  )
}

const Cover = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card>
    <VStack gap="$px4">
      <HeadingNext level="h2" size="sm">
        {title}
      </HeadingNext>
      {children}
    </VStack>
  </Card>
)
