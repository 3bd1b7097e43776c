import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../typed'
import { OlderHelpSearch } from './search/OlderHelpSearch'
import type { RootProps } from './search/SectionList'
import { HelpSectionBreadcrumbs } from './sections/breadcrumbs'
import { HelpSectionListContent } from './sections/HelpSectionListContent'

const NOTHING_ABOVE: readonly string[] = []

/** The first page of the older help center. */
export function OlderRootSection({ rootSection, userAudienceTags }: RootProps) {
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
