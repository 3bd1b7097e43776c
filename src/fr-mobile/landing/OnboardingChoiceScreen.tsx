import { BottomSheet, Button } from '@/design-system'
import { links } from '@/platform/links'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrConfig } from '../config'
import { useT, type FrScreen } from '../typed'

export default function OnboardingChoiceScreen({ navigation }: FrScreen<'OnboardingChoiceModal'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { WEB_HOST } = useFrConfig()

  function start(type: 'employee' | 'individual') {
    trackEvent({ name: 'onboarding_started', properties: { type } })
    if (type === 'employee') navigation.replace('EmployeeOnboardingStart')
    else void links.openInBrowser(`${WEB_HOST}/fr-fr/assurance-sante/tns`)
  }

  return (
    <BottomSheet.View title={t('onboarding:onboardingChoiceModal.title')} closeButton="close">
      <BottomSheet.Actions>
        <Button size="lg" onPress={() => start('employee')}>
          {t('onboarding:onboardingChoiceModal.cta.employee')}
        </Button>
        <Button size="lg" variant="secondary" onPress={() => start('individual')}>
          {t('onboarding:onboardingChoiceModal.cta.individual')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
