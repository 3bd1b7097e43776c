import { useCurrentUserId } from '@/api-sdk/core'
import { Button, ListItem, Text, VStack, type IconProps } from '@/design-system'
import { useT } from '../../../typed'
import { getCareContext, type CareSubject } from './careContext'
import { entryPointOf } from './entryPoint'
import { PlimsyWithLink } from './PlimsyWithLink'
import { useAutomatedAnswerNavigation } from './useAutomatedAnswerNavigation'
import { useContactUs } from './useContactUs'

interface Props extends Omit<CareSubject, 'page' | 'userId' | 'searchTerm' | 'userRole'> {
  page?: string
  display?: 'button' | 'list' | 'plimsy-button' | 'interrogative-plimsy' | 'double-question-mark'
  icon?: IconProps['visual']
  /** In place of the page's own. */
  title?: string
  actionTitle?: string
  initialMessage?: string
  /** Called first. A truthy result means that the caller has handled the press. */
  onContactCareButtonPressed?: () => unknown
}

const TOPICS = new Map<string, 'document' | 'careEvent' | 'coverage'>([
  ['document_details', 'document'],
  ['care_event_details', 'careEvent'],
  ['coverage', 'coverage'],
])

/** The way to the care team that most screens end with. */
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
  const userId = useCurrentUserId()
  const { navigateToAutomatedAnswersIfEligible } = useAutomatedAnswerNavigation({
    ...entryPointOf({ ...subject, page, userId }),
    careConversationContextPage: page,
    healthGuaranteeTitle: subject.healthGuarantee?.title,
    subject: getCareContext(subject),
    fallbackNavigation: () => contactUs({ ...subject, page }),
  })
  const heading = title ?? t(`app:contactUsLink.title.${TOPICS.get(page) ?? 'other'}`)
  const action = actionTitle ?? t(`app:contactUsLink.cta.${display === 'list' ? 'list' : 'default'}`)

  function onPress() {
    if (!onContactCareButtonPressed?.()) navigateToAutomatedAnswersIfEligible()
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
