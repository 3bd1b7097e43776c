/*
 * Draws one offered space as a card: its icon over the top edge, a header picture behind, then the
 * title, the reasons and a button. The line that names a category shows just for the recommended
 * offer. The card keeps no state and hands a press to its caller.
 */
import { Box, Button, Emoji, HeadingNext, HStack, shadows, Text, VStack } from '@/design-system'
import { SpaceIcon } from '@/features/spaces/cards/SpaceIcon'
import { HeaderPicture } from '@/features/spaces/HeaderPicture'
import { useT } from '../../../../../typed'
import { useSurveyTexts } from '../../survey/lifestyleSurvey'
import { SCORED_CATEGORIES } from '../../survey/scoredCategories'
import type { ScoredCategoryId } from '../../survey/types'
import type { SpaceOffer } from './spaceOffers'
import { useIsSmallScreen } from './useIsSmallScreen'
import { ValueProps } from './ValueProps'

/**
 * Half of the icon stands out above the card. The outer padding of 66 / 2 = 33 moves the card
 * down, and the inner padding of 33 + 12 = 45 keeps the title 12 clear of the icon's lower half.
 */
const ICON = 66

interface Props {
  offer: SpaceOffer
  /** The category that the recommendation is about. */
  category: ScoredCategoryId
  /**
   * Takes no offer: the carousel binds the card's own one to it.
   */
  onPress(): void
}

export function SpaceCard({ offer: { space, content, isRecommended }, category, onPress }: Props) {
  const t = useT()
  const textOf = useSurveyTexts()
  // On a low window the gaps and the title shrink.
  const isSmall = useIsSmallScreen()
  const { emoji, resultName } = SCORED_CATEGORIES[category]
  // The same words stand on each card, so the button's label adds the space's title to tell them
  // apart for a screen reader.
  const cta = t('app:lifestyleScreeningRecommendationScreenRevamp2024.cta')

  return (
    <Box sx={{ flexGrow: 1, paddingTop: ICON / 2 }}>
      <VStack
        gap={isSmall ? '$px16' : '$px24'}
        style={shadows.lg}
        sx={{
          flexGrow: 1,
          padding: '$px16',
          paddingTop: ICON / 2 + 12,
          borderRadius: 16,
          backgroundColor: 'white',
        }}
      >
        <Box sx={{ position: 'absolute', inset: 0, borderRadius: 16, overflow: 'hidden' }}>
          <HeaderPicture image={space.headerBackground} />
        </Box>
        <VStack gap="$px4">
          <HeadingNext level="h2" size={isSmall ? 'sm' : 'md'} align="center">
            {space.title}
          </HeadingNext>
          {isRecommended && (
            <HStack gap="$px4" sx={{ flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' }}>
              <Text color="grey800">
                {t('app:lifestyleScreeningRecommendationScreenRevamp2024.recommended')}
              </Text>
              <Emoji visual={emoji} size="size20" />
              <Text color="grey800">{textOf(resultName)}</Text>
            </HStack>
          )}
        </VStack>
        <Box sx={{ flexGrow: 1 }}>
          <ValueProps space={space} content={content} />
        </Box>
        <Button aria-label={`${cta} : ${space.title}`} onPress={onPress}>
          {cta}
        </Button>
      </VStack>
      <Box sx={{ position: 'absolute', top: 0, alignSelf: 'center' }}>
        <SpaceIcon icon={space.icon} size={ICON} />
      </Box>
    </Box>
  )
}
