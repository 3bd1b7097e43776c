import { Alert, Box, Button, Icon } from '@/design-system'
import { useOpen, useT } from '../../../../typed'
import { useNumCareContacts } from './useNumCareContacts'

/** Reminds a member of the requests that are open. Others see nothing. */
export function ActiveUserConversationAlert() {
  const t = useT()
  const open = useOpen()
  const { numTotalCareContacts } = useNumCareContacts()
  if (!numTotalCareContacts) return null
  return (
    <Alert
      variant="informative"
      icon={<Icon visual="RoundedHelp" />}
      title={t('app:activeConversationAlert.title', { count: numTotalCareContacts })}
      description={t('app:activeConversationAlert.body')}
    >
      <Box sx={{ paddingLeft: '$px32', alignItems: 'flex-start' }}>
        <Button size="sm" onPress={open('CareContactsSummaryScreen')}>
          {t('app:activeConversationAlert.cta')}
        </Button>
      </Box>
    </Alert>
  )
}
