import { Box, Card, ListItem, ListItemPlaceholder } from '@/design-system'
import { ConversationRow } from '@/shared/clinic/conversation-list/ConversationRow'
import { ConversationsNotice } from '@/shared/clinic/conversation-list/ConversationsNotice'
import { useT, type Open } from '../../../typed'
import type { useGetForYouMedicalConversations } from './forYouConversations'
import { HealthSection } from './HealthSection'

type Props = ReturnType<typeof useGetForYouMedicalConversations> & { open: Open }

/** Left out for a member who has never written. */
export function ConversationsSection({ query, medicalConversations, open }: Props) {
  const t = useT()
  const hasAny = Boolean(query.data?.length)
  const isWhole = query.isSuccess && !query.isIncomplete
  if (isWhole && !hasAny) return null

  return (
    <HealthSection
      title={t('app:healthTab.conversations.title')}
      onSeeAll={hasAny ? open('MedicalChatConversations') : undefined}
    >
      <ConversationsNotice query={query} />
      {query.isPending && (
        <Card paddingVertical={4}>
          <Box accessible role="progressbar" aria-label={t('app:healthTab.conversations.loading')}>
            <ListItemPlaceholder backgroundColor="grey" />
          </Box>
        </Card>
      )}
      {isWhole && medicalConversations.length === 0 && (
        <Card paddingVertical={4}>
          <ListItem
            decorProps={{ type: 'icon', visual: 'MedicalChat', size: 'size32', variant: 'orange-to-purple' }}
            title={t('app:healthTab.conversations.noneRecent')}
            subtitle={t('app:healthTab.conversations.explanation')}
          />
        </Card>
      )}
      {medicalConversations.length > 0 && (
        <Card paddingVertical={4}>
          {medicalConversations.map((conversation) => (
            <ConversationRow
              key={conversation.id}
              conversation={conversation}
              onPress={open('MedicalConversation', { medicalConversationId: conversation.id })}
            />
          ))}
        </Card>
      )}
    </HealthSection>
  )
}
