import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Screen } from '@/design-system'
import { HomeTumbitFace } from '@/shared/common-mobile/home/HomeTumbitFace'
import { useT, type BeScreen } from '../../typed'
import { CoverageBanner } from './CoverageBanner'
import type { HomeTab } from './feature'
import { HomeLists } from './HomeLists'

export default function HomeScreen({ navigation, route }: BeScreen<'Home'>) {
  const t = useT()
  const { top } = useSafeAreaInsets()

  // The choice lives in the route, so that other screens can change it. It outlasts a return that names none.
  const [lastTab, setLastTab] = useState<HomeTab>('careJournal')
  const tab = route.params?.tab ?? lastTab
  if (tab !== lastTab) setLastTab(tab)

  return (
    <Screen.Container>
      <Screen.Gradient variant="green-to-blue-header" animated height={top + 140} animateOnScroll={false} />
      <Screen.Nav
        isRoot
        title={t('app:homeScreen.title')}
        rightItem={<HomeTumbitFace style={{ backgroundColor: 'transparent' }} />}
      />
      <CoverageBanner />
      <HomeLists tab={tab} onSelect={(tab) => navigation.setParams({ tab })} />
    </Screen.Container>
  )
}
