/*
 * Shows a line of text with a link to the member's Intercom conversations. The linking overview
 * and the notice for a member who has to wait both end their footer with it.
 */
import { Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT } from '../../../typed'

const TEXTS = 'app:flexben.dependentCoverageLinkingOverview.footer'

export function SupportLine() {
  const t = useT()
  const { displayIntercomConversationsList } = useDisplayIntercom()
  return (
    <Text textAlign="center" color="grey700">
      {t(`${TEXTS}.firstPart`)}{' '}
      <InlineLink onPress={() => displayIntercomConversationsList()}>{t(`${TEXTS}.linkPart`)}</InlineLink>
    </Text>
  )
}
