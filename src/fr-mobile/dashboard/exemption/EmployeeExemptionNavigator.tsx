import { Screen } from '@/design-system'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT, type FrScreen } from '../../typed'
import { OnboardingScreenHelpButton } from '../onboarding/OnboardingScreenHelpButton'
import { ExemptionContext } from './context'
import { useExemptionToConfirm } from './useExemptionToConfirm'

export default function EmployeeExemptionNavigator({ navigation }: FrScreen<'EmployeeExemption'>) {
  const t = useT()
  const { held, hasFailed, error, refetch } = useExemptionToConfirm()

  if (held)
    return (
      <ExemptionContext value={held.exemption}>
        <Stack first={held.firstStep} />
      </ExemptionContext>
    )
  if (!hasFailed)
    return (
      <LoadingScreenContainer
        title={t('onboarding:exemptMyself')}
        rightItem={<OnboardingScreenHelpButton contactCare />}
      />
    )
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      helpButtonAction={() => navigation.navigate('OnboardingHelp')}
      title={t('onboarding:employeeExemption.failed.title')}
      message={t('onboarding:employeeExemption.failed.message')}
      error={error}
      buttonLabel={t('app:cta.retry')}
      onPress={refetch}
    />
  )
}
