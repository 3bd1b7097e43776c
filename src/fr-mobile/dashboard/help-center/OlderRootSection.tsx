import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../typed'
import type { HelpSection } from '../help/content'
import { OlderHelpSearch } from './search/OlderHelpSearch'
import { HelpSectionBreadcrumbs } from './sections/breadcrumbs'
import { HelpSectionListContent } from './sections/HelpSectionListContent'

interface Props {
  rootSection: HelpSection
  userAudienceTags: AudienceTags | undefined
}

const NOTHING_ABOVE: readonly string[] = []

/** The first page of the older help center. */
export function OlderRootSection({ rootSection, userAudienceTags }: Props) {
  const t = useT()
  return (
    <ScreenContainer title={t('app:title.help')}>
      <HelpSectionBreadcrumbs value={NOTHING_ABOVE}>
        <OlderHelpSearch userAudienceTags={userAudienceTags}>
          <HelpSectionListContent helpSection={rootSection} userAudienceTags={userAudienceTags} />
        </OlderHelpSearch>
      </HelpSectionBreadcrumbs>
    </ScreenContainer>
  )
}
