import { Emoji } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useWayToReward } from '../reward/useProgramOffBoarding'
import { useRetrieveProgramReward } from '../reward/useRetrieveProgramReward'
import { useT } from '../typed'
import { TintedCover } from './covers'
import { InvitationCard } from './InvitationCard'
import type { ProgramCardProps } from './props'

/** Every day of the programme is over. Its reward is offered until its card is turned over. */
export function HealthProgramRewardCard({ program, shadow, onOpen }: ProgramCardProps<FullHealthProgram>) {
  const t = useT()
  const next = useWayToReward(program)
  const reward = useRetrieveProgramReward(program)
  return (
    <InvitationCard
      shadow={shadow}
      cover={
        <TintedCover>
          <Emoji visual="🏆" size="size48" />
        </TintedCover>
      }
      title={t('healthProgram:reward.card.title', { programTitle: program.title })}
      ctaCopy={
        reward.canRetrieveReward && reward.shouldRetrieveReward
          ? t('healthProgram:reward.card.cta')
          : undefined
      }
      onPress={() => onOpen(next)}
    >
      {reward.canRetrieveReward && !reward.achievements.data && (
        <PendingSection queries={[reward.achievements]} />
      )}
    </InvitationCard>
  )
}
