import { Screen } from '@/design-system'
import { useFrNavigation } from '../../../../typed'

/** On the right of each step's bar. */
export function HelpButton() {
  const navigation = useFrNavigation()
  return <Screen.NavButton visual="RoundedHelp" onPress={() => navigation.navigate('AcuityHelp')} />
}
