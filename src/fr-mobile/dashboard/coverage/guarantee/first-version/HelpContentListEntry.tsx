import { Divider, ListItem } from '@/design-system'
import { openLink } from '@/shared/common-mobile/deep-links/openLink'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation } from '../../../../typed'
import type { SelfHelpContent } from '../../../help/self-help/records'

interface Props {
  helpContent: SelfHelpContent
  withFullDetails?: boolean
  /** Opens it in place of the screen that shows the row. */
  shouldReplace?: boolean
}

export function HelpContentListEntry({ helpContent, withFullDetails, shouldReplace }: Props) {
  const { id, title, subtitle, emoji, deeplinkUrl } = helpContent
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()

  function onPress() {
    trackEvent({ name: 'button_clicked', properties: { name: 'HelpContent', segment: id } })
    if (deeplinkUrl) void openLink(deeplinkUrl)
    else if (shouldReplace) navigation.replace('HelpContent', { helpContentId: id })
    else navigation.push('HelpContent', { helpContentId: id })
  }

  return (
    <>
      <ListItem
        size="md"
        title={title}
        subtitle={withFullDetails ? subtitle : undefined}
        decorProps={withFullDetails && emoji ? { type: 'emoji', visual: emoji, size: 'size24' } : undefined}
        onPress={onPress}
      />
      <Divider />
    </>
  )
}
