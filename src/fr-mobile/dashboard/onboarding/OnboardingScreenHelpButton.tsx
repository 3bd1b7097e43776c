import { Screen } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFrNavigation, useT } from '../../typed'
import { isHelpCenterV2Enabled } from '../help/rules'

/** The section that most steps offer. */
export const NEW_MEMBER_HELP = 'kivo-cest-nouveau-pour-vous'

interface Props {
  /** The slug of a section of the help center. */
  helpSection?: string
  contactCare?: boolean
}

/** For the right of a step's bar. */
export function OnboardingScreenHelpButton({ helpSection, contactCare = false }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const { isEnabled } = useFeatureFlags()

  function open() {
    if (contactCare) return navigation.navigate('OnboardingHelp')
    if (!helpSection) return navigation.navigate('Help')
    const section = isHelpCenterV2Enabled(isEnabled) ? 'HelpSectionV2' : 'HelpSection'
    return navigation.navigate(section, { slug: helpSection, showLogout: true })
  }

  return <Screen.NavButton text={t('app:cta.help')} onPress={open} />
}
