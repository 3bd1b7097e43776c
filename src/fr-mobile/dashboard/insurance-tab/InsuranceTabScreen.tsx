import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Screen } from '@/design-system'
import { useStoredBoolean } from '@/foundation/stored'
import { usePolicyBanner } from '../../policy/usePolicyBanner'
import { useOpen, useT, type FrScreen } from '../../typed'
import { SHOULD_DISPLAY_INSURANCE_TAB_BADGE } from './badge'
import { InsuranceTabContent } from './InsuranceTabContent'
import { SUB_TABS } from './segment'

export default function InsuranceTabScreen({ navigation, route }: FrScreen<'InsuranceTab'>) {
  const t = useT()
  const open = useOpen()
  // The choice lives in the route, so that a link can always change it.
  const subTab = SUB_TABS.find((name) => name === route.params?.subTab) ?? 'careEvents'
  // The list of claims tells of the same failure.
  const banner = usePolicyBanner({ tellsFailure: subTab !== 'careEvents' })
  const { top } = useSafeAreaInsets()

  const isFocused = useIsFocused()
  const [hasBadge, setHasBadge] = useStoredBoolean(SHOULD_DISPLAY_INSURANCE_TAB_BADGE)
  useEffect(() => {
    if (isFocused && hasBadge) setHasBadge(undefined)
  }, [isFocused, hasBadge, setHasBadge])

  return (
    <Screen.Container>
      <Screen.Gradient variant="green-to-blue-header" animated maxHeightWhenCollapsed={top + 72} />
      <Screen.Nav
        isRoot
        title={t('app:insuranceTabScreen.title')}
        banner={banner}
        rightItem={<Screen.NavButton text={t('app:title.help')} color="action700" onPress={open('Help')} />}
      />
      <InsuranceTabContent
        open={open}
        subTab={subTab}
        onSelect={(subTab) => navigation.setParams({ subTab })}
        highlightDocumentGroupId={route.params?.highlightDocumentGroupId}
      />
    </Screen.Container>
  )
}
