import { ScrollView, useWindowDimensions } from 'react-native'
import { useGamificationAchievements } from '@/api-sdk/content/gamification'
import { SelectOptionItem } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { formatMMSS } from '../numbers'
import { pointsOf } from '../rewards/berries'
import { useT, type WalkNavigate } from '../typed'
import { BRISK_10MIN, BRISK_20MIN, type BriskWalk, type StartedWalk } from './briskWalks'
import { useLiveRemainingDuration } from './countdowns'
import { useStartedBriskInfo } from './startedWalk'
import { useBriskResult } from './useBriskResult'

interface Props {
  open: WalkNavigate
}

/** Today's brisk walk: two offers, then the walk that has begun, until the member has seen its result. */
export function WalkBriskCard({ open }: Props) {
  const { brisk, briskDates } = useStartedBriskInfo()
  if (!briskDates) return <NotStartedBriskLayout open={open} />
  return (
    <StartedBriskLayout key={briskDates.from.getTime()} brisk={brisk} briskDates={briskDates} open={open} />
  )
}

const OFFERS = [
  { brisk: BRISK_10MIN, emoji: '🩴' },
  { brisk: BRISK_20MIN, emoji: '👟' },
]

function NotStartedBriskLayout({ open }: Props) {
  const t = useT()
  const { width } = useWindowDimensions()
  const { trackEvent } = useTracking()
  const achievements = useGamificationAchievements({}).data

  function describe({ milestones }: BriskWalk) {
    const points = milestones.map(({ code }) => pointsOf(code, achievements))
    const [min, max] = [points[0], points.at(-1)]
    return min === undefined || max === undefined
      ? t('walkingChallenge:brisk.card.subtitleWithoutBerries')
      : t('walkingChallenge:brisk.card.subtitle', { min, max })
  }
  function start({ type }: BriskWalk) {
    trackEvent({ name: 'button_clicked', properties: { name: 'start_brisk_walk' } })
    open('WalkingChallengeBriskScreen', { briskType: type })
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ marginHorizontal: -16 }}
      // The strip cuts off what lies outside it, such as the cards' shadows.
      contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 4, gap: 8 }}
    >
      {OFFERS.map(({ brisk, emoji }) => (
        <SelectOptionItem
          key={brisk.type}
          hideCaret
          decorProps={{ type: 'emoji', visual: emoji }}
          title={t('walkingChallenge:brisk.card.title', { duration: brisk.duration / 60_000 })}
          subtitle={describe(brisk)}
          onPress={() => start(brisk)}
          style={{ width: width * 0.75 }}
        />
      ))}
    </ScrollView>
  )
}

function StartedBriskLayout({ brisk, briskDates, open }: Props & StartedWalk) {
  const t = useT()
  const { trackEvent } = useTracking()
  const remaining = useLiveRemainingDuration(briskDates.to)
  const openProgress = () => open('WalkingChallengeBriskProgressScreen', { briskType: brisk.type })
  const { finish, isFinishing } = useBriskResult(
    { brisk, briskDates },
    {
      showResult: (result) => open('WalkingChallengeBriskResultScreen', result),
      // There the member can try again, or give up a walk that the server never takes.
      onFailure: openProgress,
    },
  )

  const hasEnded = remaining === 0
  function press() {
    const name = hasEnded ? 'show_brisk_walk_result' : 'resume_brisk_walk'
    trackEvent({ name: 'button_clicked', properties: { name } })
    if (hasEnded) void finish()
    else openProgress()
  }

  return (
    <SelectOptionItem
      hideCaret
      progress={isFinishing}
      decorProps={{ type: 'emoji', visual: '🚶‍♂️' }}
      title={t('walkingChallenge:brisk.card.inProgressTitle')}
      subtitle={t('walkingChallenge:brisk.card.inProgressSubtitle', {
        duration: Math.ceil(brisk.duration / 60_000),
      })}
      optionProps={{
        type: 'colored_tag',
        children: hasEnded
          ? t('walkingChallenge:brisk.card.tagEnded')
          : t('walkingChallenge:common.remainingMMSS', { mmss: formatMMSS(remaining) }),
      }}
      onPress={press}
    />
  )
}
