import { Screen } from '@/design-system'
import { useDisplayIntercom } from './useDisplayIntercom'

/** The `rightItem` of a flow's bar. */
export function IntercomHelpIcon() {
  const { displayIntercomHome } = useDisplayIntercom()
  return <Screen.NavButton visual="RoundedHelp" onPress={displayIntercomHome} />
}
