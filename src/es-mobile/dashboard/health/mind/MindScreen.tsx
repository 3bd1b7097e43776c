import { Box, Screen } from '@/design-system'
import { CoverageBanner } from '../../../member/CoverageBanner'
import { MindLibrary } from '../../../screens/mind-library/MindLibrary'
import { TopNavigationItems } from '../../../screens/TopNavigationItems'
import { useT, type EsScreen } from '../../../typed'

/** The tab "Wellbeing", and the same page above the tabs. */
export default function MindScreen({ navigation, route }: EsScreen<'Wellbeing' | 'MindScreen'>) {
  const t = useT()
  const isTab = route.name === 'Wellbeing'
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="green-to-blue-header" />
      <Screen.Nav
        isRoot={isTab}
        alwaysShowTitle
        title={t('app:mind.pageTitle')}
        banner={<CoverageBanner />}
        leftItem={isTab ? undefined : <Screen.BackButton />}
        rightItem={<TopNavigationItems />}
      />
      <Screen.ScrollView>
        <Box sx={{ padding: '$px16' }}>
          <MindLibrary
            exerciseId={route.params?.exerciseId}
            onExerciseOpened={() => navigation.setParams({ exerciseId: undefined })}
          />
        </Box>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
