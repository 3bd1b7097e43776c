import { useState, type ComponentProps } from 'react'
import { MotionView, Screen, type MotionStyle } from '@/design-system'
import { useT } from '../typed'
import { ChallengeCardBase } from './ChallengeCardBase'
import { isMilestone } from './steps'
import type { CollectiveChallengeProgress } from './useCollectiveChallengeProgress'
import { useInvitation } from './useInvitation'

interface Props {
  progress: CollectiveChallengeProgress
  onInvite(): void
  onRecap(): void
}

/** A card over the end of the path: something to know or to do, and in the end how far the company came. */
export function WalkCollectiveChallengeProgressInfo({ progress, onInvite, onRecap }: Props) {
  const t = useT()
  const { state, steps, totalStepsCount, targetStepsCount } = progress
  const milestones = steps.filter(isMilestone)
  const current = milestones.findLast(({ reached }) => reached)?.data
  const next = milestones.find(({ reached }) => !reached)?.data

  if (state.isOngoing)
    return (
      <OngoingCard
        // Another card is drawn when the company has walked on, and not at each rendering.
        key={`${totalStepsCount}/${targetStepsCount}`}
        fact={current?.didYouKnow}
        remainingDays={state.remainingDays ?? 0}
        nextMilestone={next?.name}
        onInvite={onInvite}
      />
    )

  const hasSucceeded = totalStepsCount >= targetStepsCount
  const milestoneName = current?.name ?? ''
  return (
    <OverlaidCard
      overtitle={t(
        `walkingChallenge:collectiveChallenge.cards.${hasSucceeded ? 'succeeded' : 'failed'}.overtitle`,
      )}
      title={
        hasSucceeded
          ? t('walkingChallenge:collectiveChallenge.cards.succeeded.title')
          : t('walkingChallenge:collectiveChallenge.cards.failed.title', { milestoneName })
      }
      cta={t('walkingChallenge:collectiveChallenge.recap.seeRecap')}
      onCTA={onRecap}
    />
  )
}

interface OngoingProps extends Pick<Props, 'onInvite'> {
  fact?: string
  remainingDays: number
  nextMilestone?: string
}

/** Tells about the place that was reached, or invites colleagues: one chance in two each. */
function OngoingCard({ fact, remainingDays, nextMilestone, onInvite }: OngoingProps) {
  const t = useT()
  const [isInvitation] = useState(() => Math.random() < 0.5)
  const [isClosed, setIsClosed] = useState(false)
  const invitation = useInvitation(nextMilestone)

  if (isInvitation)
    return remainingDays > 0 ? (
      <OverlaidCard
        overtitle={t('walkingChallenge:collectiveChallenge.cards.invite.overtitle', {
          remainingDays,
          count: remainingDays,
        })}
        title={invitation}
        cta={t('walkingChallenge:collectiveChallenge.cards.invite.cta')}
        onCTA={onInvite}
      />
    ) : null

  return fact && !isClosed ? (
    <OverlaidCard
      overtitle={t('walkingChallenge:collectiveChallenge.cards.fact.overtitle')}
      title={fact}
      onPress={() => setIsClosed(true)}
    />
  ) : null
}

const appearing: MotionStyle = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: 1000,
  animationDuration: 700,
  animationFillMode: 'backwards',
}

const OverlaidCard = (card: ComponentProps<typeof ChallengeCardBase>) => (
  <MotionView
    style={[{ position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' }, appearing]}
  >
    <Screen.FixedContent>
      <Screen.Wrapper>
        <ChallengeCardBase {...card} />
      </Screen.Wrapper>
    </Screen.FixedContent>
  </MotionView>
)
