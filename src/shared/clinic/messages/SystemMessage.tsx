/*
 * Draws the centred lines of a conversation that are not bubbles. `SystemMessage` tries the kinds
 * in a fixed order: an opened redirection, the line about who verified the answers, ready-made
 * `content`, and last the plain text. The two special kinds have their own components, which get a
 * handler only where there is something to open.
 */
import { toCamelCase } from '@/api-sdk/core/caseConversion'
import type { MedicalConversationRedirection } from '@/api-sdk/clinic/records'
import { Avatar, Button, HStack, Text, VStack } from '@/design-system'
import { getMedicalAdminName } from '../team/names'
import { useT, type ClinicT } from '../typed'
import type { ChatAuthor, ChatMessage } from './ChatMessage'
import type { MessageActions } from './listProps'

/**
 * Spread before other props, so that a line can override part of it, as the verifier's name does
 * with its colour.
 */
const small = { size: 'size12', color: 'grey700', textAlign: 'center' } as const

/**
 * Builds the sentence from the redirection's own fields instead of the message's text. A specialty
 * for which `fromServer` gives null or undefined gets the general wording, so a new one on the
 * server still makes a full sentence.
 */
function redirectedText(redirection: MedicalConversationRedirection, t: ClinicT) {
  const professional = {
    firstName: redirection.redirectedByMedicalAdminFirstName,
    lastName: redirection.redirectedByMedicalAdminLastName,
    isDoctor: redirection.redirectedByMedicalAdminIsDoctor,
  }
  return t('medicalChat:redirection.redirectedMessage', {
    medicalAdminName: getMedicalAdminName(professional, t),
    specialtyName:
      t.fromServer(`medicalChat:redirection.specialty.${toCamelCase(redirection.specialty ?? '')}`) ??
      t('medicalChat:redirection.specialtyFallback'),
  })
}

function MedicalChatOpenedRedirectionSystemMessage({
  currentMessage: { text, redirection },
  onPressOpenedRedirection,
}: { currentMessage: ChatMessage } & Pick<MessageActions, 'onPressOpenedRedirection'>) {
  const t = useT()
  const openedId = redirection?.openedMedicalConversationId
  // Only a resolved redirection gets the built sentence; with another status the message's text is
  // shown. The button needs both the id and the handler, which `useSteadyActions` leaves undefined
  // when the screen passes none.
  return (
    <VStack gap="$px8" sx={{ alignItems: 'center', paddingHorizontal: '$px16', marginBottom: '$px24' }}>
      <Text {...small}>{redirection?.status === 'resolved' ? redirectedText(redirection, t) : text}</Text>
      {onPressOpenedRedirection && openedId ? (
        <Button size="sm" variant="secondary" onPress={() => onPressOpenedRedirection(openedId)}>
          {t('medicalChat:redirection.seeConversation')}
        </Button>
      ) : null}
    </VStack>
  )
}

/**
 * Without `onPress` the line is plain information, and the name turns grey so that it doesn't look
 * like a link.
 */
function MedicalChatAiVerifiedMessage({ author, onPress }: { author: ChatAuthor; onPress?: () => void }) {
  const t = useT()
  return (
    <HStack
      gap="$px4"
      onPress={onPress}
      sx={{
        alignSelf: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        flexWrap: 'wrap',
        maxWidth: '100%',
      }}
    >
      <Text {...small}>{t('medicalChat:conversation.verifiedBy')}</Text>
      <Avatar {...author.avatarProps} size="size24" sx={{ marginHorizontal: 2 }} />
      <Text {...small} weight="medium" color={onPress ? 'action' : 'grey700'}>
        {author.name}
      </Text>
    </HStack>
  )
}

interface Props {
  message: ChatMessage
  hasProfile: boolean
  actions: MessageActions
}

export function SystemMessage({ message, hasProfile, actions }: Props) {
  const { redirection, verifiedByMedicalAdminId: verifierId, content, text, user } = message
  // Checked before the verifier, so a message that has both is drawn as a redirection.
  if (redirection?.openedMedicalConversationId) {
    return (
      <MedicalChatOpenedRedirectionSystemMessage
        currentMessage={message}
        onPressOpenedRedirection={actions.onPressOpenedRedirection}
      />
    )
  }
  if (verifierId) {
    // Undefined rather than an empty function, because the line takes its look from whether there
    // is a handler.
    const openProfile = hasProfile ? () => actions.onOpenProfile?.(verifierId) : undefined
    return <MedicalChatAiVerifiedMessage author={user} onPress={openProfile} />
  }
  // Only null or undefined `content` falls back to the text.
  return content ?? <Text {...small}>{text}</Text>
}
