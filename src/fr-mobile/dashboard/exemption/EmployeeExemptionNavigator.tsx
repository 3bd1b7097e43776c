import { useCurrentUserId } from '@/api-sdk/core'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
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
  const toConfirm = useExemptionToConfirm()
  const states = useUserStatesQuery(useCurrentUserId())

  if (toConfirm.exemption && states.data)
    return (
      <ExemptionContext value={toConfirm.exemption}>
        <Stack />
      </ExemptionContext>
    )
  if (!toConfirm.hasFailed && !states.isError)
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
      error={toConfirm.error ?? states.error}
      buttonLabel={t('app:cta.retry')}
      onPress={() => Promise.all([toConfirm.refetch(), states.refetch()])}
    />
  )
}
