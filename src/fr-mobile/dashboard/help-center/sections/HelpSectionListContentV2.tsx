/*
 * Lays out a section in two parts, its own articles first and then a titled list per child
 * section, both filtered by the member's audience tags.
 */
import { Box, ListHeader, VStack } from '@/design-system'
import { HelpContentItem } from '../../help/HelpContentItem'
import { fieldsOf, filterHelpContent } from '../../help/rules'
import { elementsOf, type SectionProps } from './elements'
import { HelpList } from './HelpList'

/** Its own articles, then each section in it with its first rows. */
export function HelpSectionListContentV2({ helpSection, userAudienceTags }: SectionProps) {
  // A child section whose own entries are all filtered out is dropped, so that no header stands
  // above an empty list.
  const sections = fieldsOf(filterHelpContent(helpSection.childSections, userAudienceTags)).filter(
    (section) => elementsOf(section, userAudienceTags).length,
  )
  // With childSections emptied, elementsOf yields article rows alone; the child sections get their
  // blocks further down.
  const articles = elementsOf({ ...helpSection, childSections: [] }, userAudienceTags)
  return (
    <VStack gap="$px16">
      {articles.length > 0 && (
        <Box>
          {articles.map((item) => (
            <HelpContentItem key={item.slug} item={item} />
          ))}
        </Box>
      )}
      {sections.map((section) => (
        <Box key={section.slug}>
          <ListHeader title={section.title} />
          <HelpList section={section} userAudienceTags={userAudienceTags} />
        </Box>
      ))}
    </VStack>
  )
}
