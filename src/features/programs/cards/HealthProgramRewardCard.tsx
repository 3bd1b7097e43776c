import { Emoji, type CardProps } from '@/design-system'
import type { HealthProgram } from '../program/HealthProgram'
import { useT } from '../typed'
import { TintedCover } from './covers'
import { InvitationCard } from './InvitationCard'

interface Props extends Pick<CardProps, 'shadow'> {
  program: Pick<HealthProgram, 'title'>
}

/** Every day of the programme is over. */
export function HealthProgramRewardCard({ program, shadow }: Props) {
  const t = useT()
  return (
    <InvitationCard
      shadow={shadow}
      cover={
        <TintedCover>
          <Emoji visual="🏆" size="size48" />
        </TintedCover>
      }
      title={t('healthProgram:reward.card.title', { programTitle: program.title })}
    />
  )
}
