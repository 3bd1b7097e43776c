import { toPresentation } from '../destinations'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import { useT } from '../typed'
import { StartCover } from './covers'
import { InvitationCard } from './InvitationCard'
import { PersonalizedText } from './PersonalizedText'
import type { ProgramProps } from './props'
import { Section } from './Section'

/** Invites the member to the programme of a health space. */
export function HealthProgramStartSection({ program, onOpen }: ProgramProps) {
  const t = useT()
  // The presentation needs all of it, and is likely to be opened next.
  useProgramWithSlug(program.slug)
  const { startCardSubtitle: subtitle } = program
  return (
    <Section title={t('healthProgram:spaceHome.section.enrollment')}>
      <InvitationCard
        cover={<StartCover program={program} />}
        title={<PersonalizedText program={program}>{program.startCardTitle}</PersonalizedText>}
        subtitle={subtitle && <PersonalizedText program={program}>{subtitle}</PersonalizedText>}
        ctaCopy={program.startSurveyCta || t('healthProgram:programStartCard.cta')}
        onPress={() => onOpen(toPresentation(program))}
      />
    </Section>
  )
}
