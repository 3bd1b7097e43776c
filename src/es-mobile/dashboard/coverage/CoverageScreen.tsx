import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { Box, Screen } from '@/design-system'
import { CoverageBanner } from '../../member/CoverageBanner'
import { useEnrollmentTypes } from '../../member/enrollments'
import { TopNavigationItems } from '../../screens/TopNavigationItems'
import { useT, type EsScreen } from '../../typed'
import { CoverageDravoContent } from './dravo/CoverageDravoContent'
import { CoverageMenuWithSearch } from './menu/CoverageMenuWithSearch'

/** The tab shows the member's product. The two other routes name one, and lie above the tabs. */
export default function CoverageScreen({
  route,
}: EsScreen<'Coverage' | 'CoverageMenuScreen' | 'CoverageDravo'>) {
  const t = useT()
  const hasDravo = useEnrollmentTypes().includes('kivo_dravo')
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)
  const isTab = route.name === 'Coverage'
  const showsDravo = isTab ? hasDravo : route.name === 'CoverageDravo'
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="green-to-blue-header" />
      <Screen.Nav
        isRoot={isTab}
        alwaysShowTitle
        title={t('app:coverage.title')}
        banner={<CoverageBanner />}
        leftItem={isTab ? undefined : <Screen.BackButton />}
        rightItem={<TopNavigationItems />}
      />
      <Screen.ScrollView scrollRef={list}>
        <Box sx={{ padding: '$px16' }}>
          {showsDravo ? <CoverageDravoContent /> : <CoverageMenuWithSearch />}
        </Box>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
