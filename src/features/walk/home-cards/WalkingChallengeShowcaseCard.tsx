import { useEffect, useMemo } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useGetWalkUserInfoQuery, type WalkUserInfo } from '@/api-sdk/fr/walk'
import { BaseText, Box, ButtonNext, Card, IconButton, VStack, type CardProps } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../typed'
import { getVariantForUser, type ShowcaseVariant } from './getVariantForUser'
import { ShowcasePicture } from './ShowcasePicture'

/** What analytics and the texts call each of the three. */
const VARIANTS = {
  team: { click: 'walking_challenge_team_focus_clicked', texts: 'teamFocus' },
  reward: { click: 'walking_challenge_reward_focus_clicked', texts: 'rewardFocus' },
  letsWalk: { click: 'walking_challenge_lets_walk_clicked', texts: 'letsWalk' },
} as const

interface Props extends Pick<CardProps, 'shadow'> {
  dismissable?: boolean
  onDismiss?(): void
  /** Hears of the press before it leads on. */
  onTrackPress?(): void
  open(route: 'WalkingChallengeSplashScreen'): void
}

/** Invites a member to the walking challenge, in one of three ways. */
export function WalkingChallengeShowcaseCard(props: Props) {
  const { data: info, isPending } = useGetWalkUserInfoQuery()
  return !isPending && <Showcase {...props} info={info} />
}

function Showcase(props: Props & { info?: WalkUserInfo }) {
  const { dismissable, onDismiss, onTrackPress, shadow, open, info } = props
  const t = useT()
  const { trackEvent } = useTracking()
  const userId = useCurrentUserId()
  // Kept, since chance may have a part in it.
  const variant = useMemo(() => getVariantForUser(userId, info?.accountName), [userId, info?.accountName])
  const title = useTitle(variant, info)

  useEffect(() => {
    const item = { name: 'WalkingChallengeShowcaseCard', variant }
    trackEvent({ name: 'for_you_item_viewed', properties: { item } })
  }, [variant, trackEvent])

  const { click, texts } = VARIANTS[variant]
  function press() {
    trackEvent({ name: 'button_clicked', properties: { name: click } })
    onTrackPress?.()
    open('WalkingChallengeSplashScreen')
  }

  return (
    <Box>
      {/* With a button inside, the card can't be one itself. */}
      <Card role={null} shadow={shadow} onPress={press}>
        <ShowcasePicture variant={variant} />
        <VStack gap="$px12" sx={{ alignItems: 'center', marginTop: '$px12' }}>
          <VStack gap="$px4">
            <BaseText role="heading" aria-level={3} size="size18" weight="medium" align="center">
              {title}
            </BaseText>
            <BaseText size="size14" color="grey800" align="center">
              {t(`walkingChallenge:availableHomeCard.${texts}.subtitle`)}
            </BaseText>
          </VStack>
          <ButtonNext size="sm" onPress={press}>
            {t(`walkingChallenge:availableHomeCard.${texts}.cta`)}
          </ButtonNext>
        </VStack>
      </Card>
      {dismissable && (
        <Box sx={{ position: 'absolute', top: '$px16', right: '$px16' }}>
          <IconButton
            visual="Close"
            variant="secondary"
            accessibilityLabel={t('walkingChallenge:availableHomeCard.dismiss', { title })}
            onPress={onDismiss}
          />
        </Box>
      )}
    </Box>
  )
}

function useTitle(variant: ShowcaseVariant, { accountName, firstName }: WalkUserInfo = {}) {
  const t = useT()
  if (variant === 'team' && accountName)
    return t('walkingChallenge:availableHomeCard.teamFocus.title', { accountName })
  if (variant === 'reward') return t('walkingChallenge:availableHomeCard.rewardFocus.title')
  return firstName
    ? t('walkingChallenge:availableHomeCard.letsWalk.title', { firstName })
    : t('walkingChallenge:availableHomeCard.letsWalk.titleWithoutName')
}
