import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import type { HelpSection } from '../../help/content'
import { createHelpContentElement, filterHelpContent } from '../../help/rules'

export interface SectionProps {
  helpSection: HelpSection
  userAudienceTags: AudienceTags | undefined
}

/** The rows of a section that this member may see: sections, then articles. */
export const elementsOf = ({ childSections, articles }: HelpSection, tags: AudienceTags | undefined) => [
  ...filterHelpContent(childSections, tags).map((entry) => createHelpContentElement(entry, false)),
  ...filterHelpContent(articles, tags).map((entry) => createHelpContentElement(entry, true)),
]
