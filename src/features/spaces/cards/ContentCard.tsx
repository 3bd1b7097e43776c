/*
 * Draws one content as a row: a pressable part with thumbnail, title and trait, and beside it a
 * heart button. `useContentProps` supplies the look, while `useExerciseStatus` tells which
 * contents are favourites or done and takes the change when the heart is pressed.
 */
import type { SpaceContentItem } from '@/api-sdk/content/spaces'
import { HeadingNext, HStack, Icon, IconButton, PressArea, Text, VStack } from '@/design-system'
import { useExerciseStatus } from '@/features/programs/exercises/useExerciseStatus'
import { useT } from '../typed'
import { ContentThumbnail } from './ContentThumbnail'
import { useContentProps } from './contentTypes'

interface Props {
  item: SpaceContentItem
  onPress(): void
  /** Where the card stands, for the statistics on favourites. */
  spaceSlug?: string
}

/** One of the editors' contents, with a heart that keeps it among the member's favourites. */
export function ContentCard({ item, onPress, spaceSlug }: Props) {
  const t = useT()
  const look = useContentProps(item)
  const { favoriteExercises, doneExercises, updateFavoriteExercise } = useExerciseStatus()
  // Membership is tested by key, so an entry counts as a favourite whatever its value is. The same
  // holds for `doneExercises` below.
  const isFavorite = item.id in favoriteExercises

  // The heart stands outside the `PressArea`, so pressing it doesn't also open the content.
  return (
    <HStack gap="$px16" sx={{ alignItems: 'center' }}>
      <PressArea onPress={onPress} sx={row}>
        <ContentThumbnail {...look} item={item} isDone={item.id in doneExercises} />
        <VStack gap="$px4" sx={{ flex: 1 }}>
          <HeadingNext level="h3" size="xs" numberOfLines={2}>
            {item.title}
          </HeadingNext>
          <HStack gap="$px4" sx={{ alignItems: 'center' }}>
            <Icon visual={look.traitIcon} size="size16" color="grey700" />
            <Text size="size14" color="grey700" numberOfLines={2} sx={{ flex: 1 }}>
              {look.traitDescription}
            </Text>
          </HStack>
        </VStack>
      </PressArea>
      <IconButton
        visual={isFavorite ? 'Heart' : 'HeartStroke'}
        variant="secondary"
        accessibilityLabel={t(isFavorite ? 'spaces:card.removeFavorite' : 'spaces:card.addFavorite', {
          title: item.title,
        })}
        onPress={() => updateFavoriteExercise(item.id, !isFavorite, { spaceSlug })}
      />
    </HStack>
  )
}

/**
 * `flex: 1` gives the pressable part the width that the heart leaves free.
 */
const row = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$px16',
  pressStyle: { opacity: 0.2 },
} as const
