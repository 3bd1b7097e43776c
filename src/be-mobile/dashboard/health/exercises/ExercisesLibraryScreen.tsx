import { useEffect, useEffectEvent } from 'react'
import { useAllStandaloneExerciseCategories } from '@/api-sdk/content/exercises'
import { Box, Icon, ListItem, Text, VStack } from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { BackgroundGradient } from '@/shared/health-content/exercises/BackgroundGradient'
import { exerciseMinutes } from '@/shared/health-content/exercises/exerciseMinutes'
import { SectionTitle } from '@/shared/common-mobile/screens/SectionTitle'
import { useOpen, useT, type BeScreen } from '../../../typed'
import { exercisesIn, typeOf, type Exercise } from './useExercise'

const usualIcons = { breathing: 'Wind', meditation: 'Lotus' } as const

export default function ExercisesLibraryScreen({
  navigation,
  route,
}: BeScreen<'MeditationAndBreathingExercisesLibrary'>) {
  const t = useT()
  const open = useOpen()
  const categories = useAllStandaloneExerciseCategories({})
  const linkedId = route.params?.exerciseId

  const openLinked = useEffectEvent((exerciseId: string) => {
    // Forgotten at once, so that coming back shows the library.
    navigation.setParams({ exerciseId: undefined })
    navigation.navigate('MeditationAndBreathingExerciseIntroductionScreen', { exerciseId })
  })
  useEffect(() => {
    if (linkedId) openLinked(linkedId)
  }, [linkedId])

  const title = t('app:meditationAndBreathingExercises.title')
  if (!categories.data) return <PendingPage queries={[categories]} title={title} />

  const filled = categories.data.filter((category) => exercisesIn(category).length > 0)
  const describe = (exercise: Exercise) =>
    t(`app:meditationAndBreathingExercises.${typeOf(exercise)}`, {
      minutes: exerciseMinutes(exercise),
    })
  return (
    <ScreenContainer title={title} topElement={<Banner />}>
      <VStack gap="$px24">
        {filled.map((category) => (
          <Box key={category.id}>
            <SectionTitle>{category.title}</SectionTitle>
            {exercisesIn(category).map((exercise) => (
              <ListItem
                key={exercise.id}
                decorProps={{
                  type: 'icon',
                  visual: isIconNameValid(exercise.iconName)
                    ? exercise.iconName
                    : usualIcons[typeOf(exercise)],
                  size: 'size32',
                  color: 'grey800',
                }}
                title={exercise.title}
                subtitle={describe(exercise)}
                onPress={open('MeditationAndBreathingExerciseIntroductionScreen', {
                  exerciseId: exercise.id,
                  categoryId: category.id,
                })}
              />
            ))}
          </Box>
        ))}
        {filled.length === 0 && <Text color="grey700">{t('app:meditationAndBreathingExercises.none')}</Text>}
      </VStack>
    </ScreenContainer>
  )
}

const Banner = () => (
  <Box
    sx={{
      height: 144,
      marginHorizontal: '$px16',
      marginBottom: '$px16',
      borderRadius: '$px16',
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
    }}
  >
    <BackgroundGradient gradient="green-to-blue" />
    {/* In a box, since a browser would draw a bare icon below the gradient. */}
    <Box>
      <Icon visual="Lotus" size={64} color="white" />
    </Box>
  </Box>
)
