/*
 * Renders one message of the conversation, as a loader or as text whose links can be pressed. The
 * text is split at its links; a link piece opens its own text as the address, and the other pieces
 * go through keepMarksAttached.
 */
import { A, Loader, Text } from '@/design-system'
import { links } from '@/platform/links'
import { keepMarksAttached } from '@/shared/common-mobile/chat/keepMarksAttached'
import { useT } from '../../../../typed'
import type { AutomatedAnswerMessage } from '../conversation/messages'
import { splitAtLinks } from './links'

export function AutomatedAnswerText({ message }: { message: AutomatedAnswerMessage }) {
  const t = useT()
  // Comes before the text is looked at, so a message marked as loading shows the loader whatever
  // text it holds.
  if (message.isLoading) return <Loader size="sm" />
  const color = message.isFromMember ? 'white' : 'grey900'
  // Only its side shows that a message is the member's own.
  const ownership = message.isFromMember && {
    role: 'group' as const,
    'aria-label': t('app:automatedAnswer.member', { text: message.text }),
  }
  // For the assistant's messages ownership is false, and spreading false adds no props.
  return (
    <Text {...ownership} color={color} textAlign="left">
      {splitAtLinks(message.text).map(({ text, isLink }, index) =>
        isLink ? (
          // Not through `href`, whose failure is logged with the address.
          <A
            key={index}
            color={color}
            sx={{ textDecorationLine: 'underline' }}
            onPress={() => void links.open(text)}
          >
            {text}
          </A>
        ) : (
          keepMarksAttached(text)
        ),
      )}
    </Text>
  )
}
