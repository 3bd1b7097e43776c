import { useT } from '../typed'
import { StartCover } from './covers'
import { InvitationCard } from './InvitationCard'
import type { ProgramCardProps } from './props'

/** The member has withdrawn the consent that their programme needs. Once it is back, so is the programme. */
export function HealthProgramPausedCard({ program, shadow, onOpen }: ProgramCardProps) {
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
