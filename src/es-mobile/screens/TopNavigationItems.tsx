import { HStack, Screen } from '@/design-system'
import { useEnrollmentTypes } from '../member/enrollments'
import { useDisplayIntercom } from '../support/useDisplayIntercom'
import { useOpen, useT } from '../typed'

/** The `rightItem` of every tab's bar. */
export function TopNavigationItems() {
  const t = useT()
  const open = useOpen()
  const { displayIntercomHome } = useDisplayIntercom()
  const hasTirvela = useEnrollmentTypes().includes('kivo_tirvela')
  return (
    <HStack gap="$px8">
      <Screen.NavButton
        visual="Intercom"
        accessibilityLabel={t('app:topNavigation.support')}
        onPress={hasTirvela ? open('Support') : displayIntercomHome}
      />
      <Screen.NavButton
        visual="Profile"
        accessibilityLabel={t('app:topNavigation.profile')}
        onPress={open('Profile')}
      />
    </HStack>
  )
}
