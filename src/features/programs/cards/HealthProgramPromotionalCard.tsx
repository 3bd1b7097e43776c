import { Box, IconButton } from '@/design-system'
import { toPresentation } from '../destinations'
import { useDismissRecommendedProgram } from '../program/useRecommendedPrograms'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { useT } from '../typed'
import { IconCover } from './covers'
import { InvitationCard } from './InvitationCard'
import { PersonalizedText } from './PersonalizedText'
import type { ProgramCardProps } from './props'

interface Props extends ProgramCardProps {
  /** The member can send it away for good. */
  dismissable?: boolean
}

/** Recommends a programme that would do the member good. */
export function HealthProgramPromotionalCard({ program, dismissable, shadow, onOpen }: Props) {
  const t = useT()
  const { trackProgramEvent } = useProgramTracking(program)
  const dismiss = useDismissRecommendedProgram()
  const { id: programId, slug: programSlug, title: programTitle, promotionalCardSubtitle: subtitle } = program
  return (
    <InvitationCard
      shadow={shadow}
      cover={
        <>
          <IconCover icon={program.icon} size={64} />
          {dismissable && (
            <Box sx={{ position: 'absolute', top: '$px8', right: '$px8' }}>
              <IconButton
                visual="Close"
                variant="secondary"
                accessibilityLabel={t('healthProgram:programPromotionalCard.dismiss', { programTitle })}
                onPress={() => {
                  const item = { type: 'program_promotional_card', programId, programSlug }
                  trackProgramEvent({ name: 'for_you_item_dismissed', properties: { item } })
                  dismiss(program)
                }}
              />
            </Box>
          )}
        </>
      }
      title={<PersonalizedText program={program}>{program.promotionalCardTitle}</PersonalizedText>}
      subtitle={subtitle && <PersonalizedText program={program}>{subtitle}</PersonalizedText>}
      isQuiet
      ctaCopy={t('healthProgram:programPromotionalCard.cta')}
      onPress={() => onOpen(toPresentation(program))}
    />
  )
}
