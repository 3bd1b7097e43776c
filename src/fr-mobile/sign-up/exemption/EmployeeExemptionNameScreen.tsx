import { OnboardingName } from '@/features/onboarding/OnboardingName'
import { useT } from '@/features/onboarding/typed'
import type { FrScreen } from '../../typed'

export default function EmployeeExemptionName({ navigation, route }: FrScreen<'EmployeeExemptionName'>) {
  const t = useT()
  const { token } = route.params
  return (
    <OnboardingName
      navTitle={t('onboardingFeature:exemptMyself')}
      initialValues={{}}
      onSubmit={(firstName, lastName) =>
        navigation.navigate('EmployeeExemptionEmail', {
          token,
          firstName: firstName.trim(),
          lastName: lastName.trim(),
        })
      }
    />
  )
}
