/*
 * Draws a section as one list: the child sections and articles that pass the audience filter, then
 * a closing row that opens a contact with support. The rows lead to the older routes and hand on
 * the trail of slugs, so a page opened from here knows the sections above it. The contact takes
 * the same trail as context, and the section's title goes into its first message.
 */
import { Box } from '@/design-system'
import { useFrNavigation, useT } from '../../../typed'
import { filterHelpContent } from '../../help/rules'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { useTrailBelow } from './breadcrumbs'
import type { SectionProps } from './elements'
import { HelpListItem } from './HelpListItem'

/** What a section of the older help center holds: its sections, its articles and a way to write to us. */
export function HelpSectionListContent({ helpSection, userAudienceTags }: SectionProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const contactUs = useContactUs()
  const { slug, tag, title, childSections, articles } = helpSection
  // Undefined when no trail was provided above, and then the rows hand on none and the contact
  // falls back to this slug alone. With ['a'] above and slug 'b' it is ['a', 'b'].
  const parentSections = useTrailBelow(slug)
  const askAboutSection = () =>
    contactUs({
      page: 'help_section_contact',
      initialMessage: t('app:helpSectionListContent.other.message', { title }),
      helpCenterContext: { slugs: [...(parentSections ?? [slug])], tag },
    })

  return (
    <Box>
      {filterHelpContent(childSections, userAudienceTags).map(({ fields }) => (
        <HelpListItem
          key={fields.slug}
          title={fields.title}
          icon={fields.icon}
          defaultIcon="List"
          onPress={() => navigation.navigate('HelpSection', { slug: fields.slug, parentSections })}
        />
      ))}
      {filterHelpContent(articles, userAudienceTags).map(({ fields }) => (
        <HelpListItem
          key={fields.slug}
          title={fields.title}
          subtitle={fields.subtitle}
          icon={fields.icon}
          onPress={() => navigation.navigate('HelpArticle', { slug: fields.slug, parentSections })}
        />
      ))}
      <HelpListItem
        title={t('app:helpSectionListContent.other.title')}
        subtitle={t('app:helpSectionListContent.other.subtitle')}
        icon="Mail"
        onPress={askAboutSection}
      />
    </Box>
  )
}
