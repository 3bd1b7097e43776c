import { Box, ListItem, Loader, Text, type IconProps } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useDisplayIntercomUserConversationsList } from '@/shared/common-mobile/support-chat/messenger'
import { useOpen, useT } from '../../../../typed'
import type { CareContacts } from './useNumCareContacts'

interface Row {
  kind: 'assistant' | 'chat' | 'email' | 'callback'
  count: number
  visual: IconProps['visual']
  onPress?(): void
}

/** The open requests, one row for each kind. */
export function CareContactsSummary({ totals, numTotalCareContacts, ...counts }: CareContacts) {
  const t = useT()
  const open = useOpen()
  const openChats = useDisplayIntercomUserConversationsList()
  if (totals.isLoading) return <Loader color="brand" sx={{ alignSelf: 'center', marginVertical: '$px24' }} />

  const rows: Row[] = [
    {
      kind: 'assistant',
      count: counts.numCareContactsAiAssistant,
      visual: 'ChatDots',
      onPress: open('AutomatedAnswersScreen'),
    },
    { kind: 'chat', count: counts.numCareContactsChat, visual: 'Intercom', onPress: () => openChats() },
    { kind: 'email', count: counts.numCareContactsEmail, visual: 'Mail' },
    { kind: 'callback', count: counts.numCareContactsCallback, visual: 'Phone' },
  ]
  return (
    <Box>
      {rows
        .filter(({ count }) => count > 0)
        .map(({ kind, count, visual, onPress }) => (
          <ListItem
            key={kind}
            title={t(`app:careContactsSummary.${kind}.title`)}
            subtitle={t(`app:careContactsSummary.${kind}.subtitle`, { count })}
            decorProps={{ type: 'icon', visual, variant: 'orange-to-purple', size: 'size32' }}
            onPress={onPress}
          />
        ))}
      {totals.data && !numTotalCareContacts && (
        <Text color="grey700">{t('app:careContactsSummary.none')}</Text>
      )}
      {!totals.data && (
        <IncompleteNotice message={t('app:careContactsSummary.failed')} onRetry={() => totals.refetch()} />
      )}
    </Box>
  )
}
