import { toPresentation, type ProgramStep } from '../destinations'
import type { HealthProgram } from '../program/HealthProgram'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import { useT } from '../typed'
import { StartCover } from './covers'
import { InvitationCard } from './InvitationCard'
import { PersonalizedText } from './PersonalizedText'
import { Section } from './Section'

interface Props {
  program: HealthProgram
  onOpen(step: ProgramStep): void
}

/** Invites the member to the programme of a health space. */
export function HealthProgramStartSection({ program, onOpen }: Props) {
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
