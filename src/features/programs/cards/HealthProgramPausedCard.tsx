import type { CardProps } from '@/design-system'
import type { ProgramStep } from '../destinations'
import type { HealthProgram } from '../program/HealthProgram'
import { useT } from '../typed'
import { StartCover } from './covers'
import { InvitationCard } from './InvitationCard'

interface Props extends Pick<CardProps, 'shadow'> {
  program: HealthProgram
  onOpen(step: ProgramStep): void
}

/** The member has withdrawn the consent that their programme needs. Once it is back, so is the programme. */
export function HealthProgramPausedCard({ program, shadow, onOpen }: Props) {
  const t = useT()
  return (
    <InvitationCard
      shadow={shadow}
      cover={<StartCover program={program} />}
      title={t('healthProgram:pausedCard.title', { programTitle: program.title })}
      subtitle={t('healthProgram:pausedCard.subtitle')}
      ctaCopy={t('healthProgram:pausedCard.cta')}
      onPress={() => onOpen(['HealthServicesConsentModal', { services: ['prevention'] }])}
    />
  )
}
