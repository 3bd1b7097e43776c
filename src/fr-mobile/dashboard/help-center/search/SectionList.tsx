import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import { Box, List, ListItem } from '@/design-system'
import { useHasNoPrevoyance } from '../../../policy/useHasNoPrevoyance'
import { useOpen, useT } from '../../../typed'
import type { HelpSection } from '../../help/content'
import { fieldsOf, filterHelpContent } from '../../help/rules'
import { mapSectionSlugToIcon, mapSectionSlugToVariant } from '../../help/sectionLooks'
import { MEDICAL_CHAT, withMedicalChat } from './sectionEntries'

export interface RootProps {
  rootSection: HelpSection
  userAudienceTags: AudienceTags | undefined
}

export function SectionList({ rootSection, userAudienceTags }: RootProps) {
  const t = useT()
  const open = useOpen()
  const hasNoPrevoyance = useHasNoPrevoyance()
  const sections = fieldsOf(filterHelpContent(rootSection.childSections, userAudienceTags)).filter(
    ({ slug }) => slug !== 'ma-prevoyance' || !hasNoPrevoyance,
  )
  return (
    <Box>
      <List.Divider title={t('app:stateResults.heading')} />
      {withMedicalChat(sections, t('app:stateResults.talkToADoctor')).map(({ slug, title }) => (
        <ListItem
          key={slug}
          title={title}
          decorProps={{
            type: 'icon',
            size: 'size40',
            visual: mapSectionSlugToIcon(slug),
            variant: mapSectionSlugToVariant(slug),
          }}
          onPress={
            slug === MEDICAL_CHAT
              ? open('MedicalChat', undefined, { button: 'open_clinic_from_help_center' })
              : open('HelpSectionV2', { slug })
          }
        />
      ))}
    </Box>
  )
}
