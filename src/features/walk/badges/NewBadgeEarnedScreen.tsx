import { StatusBar } from 'expo-status-bar'
import { useWindowDimensions } from 'react-native'
import { useGamificationBadges } from '@/api-sdk/content/gamification'
import { useMarkBadgeAsDisplayedAtMutation } from '@/api-sdk/fr/walk'
import { BaseText, Box, ButtonNext, HeadingNext, Screen, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { logger } from '../logger'
import { RotatingStar } from '../rewards/RotatingStar'
import { useT, type WalkScreen } from '../typed'
import { noteSeenBadge } from './newBadges'

const NIGHT = 'rgb(24, 24, 45)'
const PICTURE_SHARE = 0.6
const WIDEST = 320
const STAR = 500

export default function NewBadgeEarnedScreen({ route }: WalkScreen<'NewBadgeEarnedScreen'>) {
  const t = useT()
  const close = useCloseScreen()
  const markAsDisplayed = useMarkBadgeAsDisplayedAtMutation().mutate
  const side = Math.min(PICTURE_SHARE * useWindowDimensions().width, WIDEST)
  const { badgeType, firstEarnedAt } = route.params
  const badges = useGamificationBadges({})
  const badge = badges.data?.find((one) => one.badgeType === badgeType)
  if (!badge) return <PendingPage queries={[badges]} mayBeGone />

  const goOn = () => {
    logger.info('Marking badge as seen', { badgeEarnedAt: firstEarnedAt })
    noteSeenBadge({ badgeType, firstEarnedAt })
    markAsDisplayed({ displayedAt: firstEarnedAt })
    close()
  }
  return (
    <Screen.Container style={{ backgroundColor: NIGHT, overflow: 'hidden' }}>
      <StatusBar style="light" />
      <Screen.ScrollView>
        <VStack gap="$px32" sx={{ alignItems: 'center', paddingHorizontal: '$px16', paddingTop: 80 }}>
          <BaseText size="$text200" color="white" align="center" sx={{ textTransform: 'uppercase' }}>
            {t('walkingChallenge:newBadgeEarnedOverlay.title')}
          </BaseText>
          <Box sx={{ width: side, height: side, marginBottom: '$px12' }}>
            <RotatingStar
              size={STAR}
              style={{ position: 'absolute', opacity: 0.5, top: (side - STAR) / 2, left: (side - STAR) / 2 }}
            />
            {/* As it was loaded before the page opened. */}
            <DatoImage image={badge.image} width="100%" height={side} showBlurHash={false} />
          </Box>
          <HeadingNext level="h1" size="md" color="white" align="center">
            {badge.title}
          </HeadingNext>
          <BaseText size="$text200" color="white" align="center">
            {badge.description}
          </BaseText>
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow backgroundColor="transparent">
        <ButtonNext size="lg" onPress={goOn}>
          {t('walkingChallenge:common.continue')}
        </ButtonNext>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
