import { useEffect, useEffectEvent, useRef } from 'react'
import { useGamificationBadges } from '@/api-sdk/content/gamification'
import { useGetBadgesQuery, useMarkBadgeAsDisplayedAtMutation } from '@/api-sdk/fr/walk'
import { prefetchPicture } from '@/platform/Image'
import { useIsSeen } from '@/shared/health-content/exercises/useIsSeen'
import { logger } from '../logger'
import type { WalkNavigate } from '../typed'
import { BADGE_TYPES } from './aggregateBadges'
import { isSeenBadge, newBadgesOf } from './newBadges'

const REFRESH_MS = 180_000

/** Shows the badges that the member hasn't seen yet, one at a time, while the calling screen is in front. */
export function useRedirectIfNewBadges(open: WalkNavigate) {
  const isSeen = useIsSeen()
  const content = useGamificationBadges({}).data
  const series = useGetBadgesQuery(
    {},
    { refetchOnMount: 'always', refetchOnReconnect: 'always', refetchInterval: REFRESH_MS },
  )
  const markAsDisplayed = useMarkBadgeAsDisplayedAtMutation().mutate
  // A saved answer may be older than the badge's own page.
  const badges = series.isFetchedAfterMount ? series.data?.badgeSeries : undefined
  // Whoever goes back from a badge without having gone on from it isn't sent there again at once.
  const shownFor = useRef<typeof badges>(undefined)

  const showBadge = useEffectEvent((badgeType: string, firstEarnedAt: string) => {
    shownFor.current = badges
    open('NewBadgeEarnedScreen', { badgeType, firstEarnedAt })
  })

  useEffect(() => {
    if (!isSeen || !badges || !content || shownFor.current === badges) return
    // The app may be too old for the earliest one. It then holds back the later ones.
    const badge = newBadgesOf(badges).find((one) => !isSeenBadge(one))
    if (!badge) return
    const { badgeType, firstEarnedAt } = badge
    logger.info(`New badge earned: ${badgeType}`, { firstEarnedAt })
    if (!BADGE_TYPES.includes(badgeType))
      return logger.error('Refusing to render badge overlay for unknown badge type', { badgeType })
    const url = content.find((one) => one.badgeType === badgeType)?.image.url
    if (!url) return logger.error('Badge not found in Dato', { badgeType })

    let hasLeft = false
    const show = (isLoaded: boolean) => {
      if (!isLoaded) logger.info(`Failed to pre-fetch badge at ${url}`)
      if (!hasLeft) showBadge(badgeType, firstEarnedAt)
    }
    prefetchPicture(url).then(show, () => show(false))
    return () => void (hasLeft = true)
  }, [isSeen, badges, content])

  // The server may never have heard that the member went on.
  const isLoaded = badges !== undefined
  const markAgain = useEffectEvent(() => {
    for (const badge of newBadgesOf(badges ?? []))
      if (isSeenBadge(badge)) markAsDisplayed({ displayedAt: badge.firstEarnedAt })
  })
  useEffect(() => {
    if (isLoaded) markAgain()
  }, [isLoaded])
}
