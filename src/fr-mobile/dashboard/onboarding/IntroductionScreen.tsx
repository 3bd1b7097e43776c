import { useEffect, useEffectEvent } from 'react'
import { Text } from '@/design-system'
import { IntroductionPage } from '@/features/onboarding/IntroductionPage'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { hasRunningCover } from '../../policy/jobToCome'
import { useOpen, useT, type FrScreen } from '../../typed'
import { useLeaveOnceOnboarded } from './finishing'
import { AccountButton } from './previous-cover/AccountButton'
import { getRoutesHistory } from './steps'
import { useResumeState } from './useResumeOnboardingStateQuery'

const TEXTS = 'onboarding:onboardingIntroductionScreen'
const STAGES = ['insuranceSetup', 'healthPartner'] as const

export default function IntroductionScreen({
  navigation,
  route,
}: FrScreen<'EmployeeOnboardingIntroduction'>) {
  const t = useT()
  const open = useOpen()
  const resumeState = useResumeState()
  const isProven = route.params?.isProven
  const hasCover = hasRunningCover(resumeState.userStates)
  useLeaveOnceOnboarded()

  /** To the first step that isn't answered, with the others behind it. */
  const start = () => navigation.reset({ routes: getRoutesHistory(resumeState, isProven) })

  const goOn = useEffectEvent(start)
  useEffect(() => {
    if (!isProven) return undefined
    // A stack undoes what its first screen asks for while it mounts.
    const timer = setTimeout(() => goOn())
    return () => clearTimeout(timer)
  }, [isProven])

  if (isProven) return <LoadingScreen />
  return (
    <IntroductionPage
      title={t(`${TEXTS}.${hasCover ? 'titleNext' : 'title'}`)}
      stages={STAGES.map((stage) => ({
        title: t(`${TEXTS}.${stage}.title`),
        duration: t(`${TEXTS}.${stage}.duration`),
        description: t(`${TEXTS}.${stage}.description`),
      }))}
      cta={t(`${TEXTS}.cta`)}
      onStart={start}
    >
      {/* Whoever we cover today reads in the next step how that cover and the new one go together. */}
      {!hasCover && (
        <Text size="size14" textAlign="center">
          <InlineLink onPress={open('EmployeeExemptionHelpInfoModal')}>
            {t(`${TEXTS}.coveredElsewhere`)}
          </InlineLink>
        </Text>
      )}
      <AccountButton />
    </IntroductionPage>
  )
}
