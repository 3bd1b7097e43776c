import { Alert, Box, Button, Icon } from '@/design-system'
import { useOpen, useT } from '../../../../typed'
import { useNumCareContacts } from './useNumCareContacts'

/** Reminds a member of the requests that are open. Others see nothing. */
export function ActiveUserConversationAlert() {
  const t = useT()
  const open = useOpen()
  const { numTotalCareContacts, numCareContactsAiAssistant, totals } = useNumCareContacts()
  if (!numTotalCareContacts || totals.isLoading) return null
  // Nobody at support knows of what only the assistant has heard.
  const count = numTotalCareContacts - numCareContactsAiAssistant
  return (
    <Alert
      variant="informative"
      icon={<Icon visual="RoundedHelp" />}
      title={
        count
          ? t('app:activeConversationAlert.title', { count })
          : t('app:activeConversationAlert.assistant.title')
      }
      description={t(`app:activeConversationAlert.${count ? 'body' : 'assistant.body'}`)}
    >
      <Box sx={{ paddingLeft: '$px32', alignItems: 'flex-start' }}>
        <Button size="sm" onPress={open('CareContactsSummaryScreen')}>
          {t('app:activeConversationAlert.cta')}
        </Button>
      </Box>
    </Alert>
  )
}
