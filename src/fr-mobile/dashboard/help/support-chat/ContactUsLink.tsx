import { Button, ListItem, Text, VStack, type IconProps } from '@/design-system'
import { useT } from '../../../typed'
import type { CareSubject } from './careContext'
import { PlimsyWithLink } from './PlimsyWithLink'
import { useContactUs } from './useContactUs'

interface Props extends Omit<CareSubject, 'userId' | 'searchTerm' | 'userRole'> {
  display?: 'button' | 'list' | 'plimsy-button' | 'interrogative-plimsy' | 'double-question-mark'
  icon?: IconProps['visual']
  /** In place of the page's own. */
  title?: string
  actionTitle?: string
  initialMessage?: string
  /** Called first. A truthy result means that the caller has handled the press. */
  onContactCareButtonPressed?: () => unknown
}

const TOPICS = new Map<Props['page'], 'document' | 'careEvent' | 'coverage'>([
  ['document_details', 'document'],
  ['care_event_details', 'careEvent'],
  ['coverage', 'coverage'],
])

export function ContactUsLink({
  page = 'help_center',
  display = 'button',
  icon = 'Lifebuoy',
  title,
  actionTitle,
  onContactCareButtonPressed,
  ...subject
}: Props) {
  const t = useT()
  const contactUs = useContactUs()
  const heading = title ?? t(`app:contactUsLink.title.${TOPICS.get(page) ?? 'other'}`)
  const action = actionTitle ?? t(`app:contactUsLink.cta.${display === 'list' ? 'list' : 'default'}`)

  function onPress() {
    if (!onContactCareButtonPressed?.()) contactUs({ page, ...subject })
  }

  if (display === 'list') {
    return (
      <ListItem
        variant="action"
        title={heading}
        subtitle={action}
        decorProps={{ type: 'icon', visual: icon, variant: 'action', size: 'size32' }}
        hideCaret
        onPress={onPress}
      />
    )
  }
  if (display !== 'button') {
    return <PlimsyWithLink variant={display} title={heading} actionTitle={action} onPress={onPress} />
  }
  return (
    <VStack gap="$px8" sx={{ alignItems: 'center' }}>
      <Text color="grey700" textAlign="center">
        {heading}
      </Text>
      <Button variant="secondary" size="xs" icon={icon} onPress={onPress}>
        {action}
      </Button>
    </VStack>
  )
}
