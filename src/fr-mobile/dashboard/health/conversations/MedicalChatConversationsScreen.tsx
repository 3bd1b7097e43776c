import { Box, Button, EmptyPlaceholder, Screen } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { MedicalChatConversationsList } from '@/shared/clinic/conversation-list/MedicalChatConversationsList'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useOpen, useT, type FrScreen } from '../../../typed'

const MedicalConversationListLoading = () => (
  <Box sx={{ paddingHorizontal: '$px16' }}>
    <LoadingRows picture={40} />
  </Box>
)

export default function MedicalChatConversationsScreen({ navigation }: FrScreen<'MedicalChatConversations'>) {
  const t = useT()
  const handleAsk = useOpen()('MedicalChat', undefined, { button: 'health_specialists_from_empty_list' })

  const renderEmpty = () => (
    <EmptyPlaceholder
      icon={{ visual: 'MedicalChat', variant: 'orange-to-purple' }}
      title={t('app:kivoClinicNavigation.body.conversations.noConversations')}
      subtitle={t('app:kivoClinicNavigation.body.conversations.noStupidQuestions')}
      style={{ marginTop: 40 }}
    >
      <Button variant="secondary" size="sm" onPress={handleAsk}>
        {t('app:kivoClinicNavigation.body.conversations.askQuestion')}
      </Button>
    </EmptyPlaceholder>
  )

  function reportFailedDeletion(error: unknown) {
    Logger.warn('Failed to delete medical conversation', { error })
    tellFailure(error, t('app:kivoClinicNavigation.body.conversation.deletionFailed'))
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:medicalChatConversationsScreen.title')}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
      />
      <MedicalChatConversationsList
        LoadingComponent={MedicalConversationListLoading}
        renderEmpty={renderEmpty}
        onOpen={(conversation) => navigation.navigate('MedicalConversation', conversation)}
        onErrorDeleted={reportFailedDeletion}
      />
    </Screen.Container>
  )
}
