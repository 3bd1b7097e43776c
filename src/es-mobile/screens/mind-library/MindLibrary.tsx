import { useEffect, useEffectEvent, useState } from 'react'
import {
  useAllStandaloneExerciseCategories,
  type StandaloneExerciseCategory,
} from '@/api-sdk/content/exercises'
import { Box, ListItem, PillsSelector, showToast, Text } from '@/design-system'
import { lockGate } from '@/platform/lockGate'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useEsNavigation, useT } from '../../typed'
import {
  ALL_FILTER_ID,
  getContentFilterTags,
  getContentIcon,
  getContentItems,
  getContentSubtitle,
  type ContentItem,
} from './contentItems'

interface Props {
  /** An exercise to play at once. */
  exerciseId?: string
  /** It has been opened, or there is none of that id: the caller forgets it, so that coming back opens nothing. */
  onExerciseOpened(): void
}

/** Spain has no screen for the editors' articles. */
const withoutArticles = (categories: readonly StandaloneExerciseCategory[]) =>
  categories.map(({ id, exercises }) => ({
    id,
    exercises: exercises.filter(({ __typename }) => __typename !== 'PreventionArticleRecord'),
  }))

/** The breathing exercises and meditations, by what they help with. It has the screen's side margins around it. */
export function MindLibrary({ exerciseId, onExerciseOpened }: Props) {
  const t = useT()
  const navigation = useEsNavigation()
  const [filterId, setFilterId] = useState(ALL_FILTER_ID)
  const query = useAllStandaloneExerciseCategories({})
  const categories = query.data && withoutArticles(query.data)

  function play({ __typename, id }: ContentItem) {
    if (__typename === 'StandaloneBreathingExerciseRecord')
      navigation.navigate('BreathingExercise', { breathingExerciseId: id })
    else navigation.navigate('MeditationExercise', { meditationExerciseId: id })
  }

  const wanted = categories && getContentItems(categories, ALL_FILTER_ID).find(({ id }) => id === exerciseId)
  // A list that was kept from another day may lack it.
  const isDecided = Boolean(wanted) || (categories !== undefined && !query.isFetching)
  const openWanted = useEffectEvent(() => {
    onExerciseOpened()
    // Who has gone on in the meantime isn't fetched back.
    if (!navigation.isFocused()) return
    if (wanted) lockGate.whenOpen(() => play(wanted))
    else showToast({ message: t('app:mind.library.unknownExercise') })
  })
  useEffect(() => {
    if (exerciseId && isDecided) openWanted()
  }, [exerciseId, isDecided])

  if (!categories) return <PendingSection queries={[query]} />
  const items = getContentItems(categories, filterId)
  return (
    <Box>
      <PillsSelector
        autoScroll
        gap={2}
        style={{ marginHorizontal: -16 }}
        pills={getContentFilterTags(categories, t).map(({ id, label }) => ({
          label,
          selected: id === filterId,
          onPress: () => setFilterId(id),
        }))}
      />
      <Box sx={{ paddingTop: '$px8' }}>
        {items.map((item, index) => (
          <ListItem
            key={`${index}${item.id}`}
            decorProps={{ type: 'icon', visual: getContentIcon(item), size: 'size32', color: 'grey800' }}
            title={item.title}
            subtitle={getContentSubtitle(item, t)}
            onPress={() => play(item)}
          />
        ))}
        {items.length === 0 && <Text color="grey700">{t('app:mind.library.empty')}</Text>}
      </Box>
    </Box>
  )
}
