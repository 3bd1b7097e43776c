import { Screen } from '@/design-system'
import { useFrNavigation, useT } from '../../typed'

/** For the right of each step's bar. */
export function ExemptionHelpButton() {
  const t = useT()
  const navigation = useFrNavigation()
  return <Screen.NavButton text={t('app:cta.help')} onPress={() => navigation.navigate('OnboardingHelp')} />
}
