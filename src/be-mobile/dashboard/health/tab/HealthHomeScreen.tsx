/*
 * Lays out the Health tab as one scrolling list of medical conversations. The buttons, the
 * upcoming sessions and a section title are its header, the medical team is its footer, and
 * loading and empty states are rows inside it. Opening the tab also triggers the consent notice
 * and the loading of the encryption keys.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, ListItem, ListItemPlaceholder, Screen, VStack } from '@/design-system'
import { useEncryptionKeys } from '@/encryption'
import { Logger } from '@/foundation/logger'
import { UpcomingSessionsList } from '@/shared/clinic/booking/sessions/UpcomingSessionsList'
import { useUpcomingSessions } from '@/shared/clinic/booking/sessions/useSessions'
import { MedicalChatConversationsList } from '@/shared/clinic/conversation-list/MedicalChatConversationsList'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { HomeTumbitFace } from '@/shared/common-mobile/home/HomeTumbitFace'
import { SectionTitle } from '@/shared/common-mobile/screens/SectionTitle'
import { useAwaitsCover } from '../../../services/useAwaitsCover'
import { useT, type BeScreen } from '../../../typed'
import { CoverageBanner } from '../../home/CoverageBanner'
import { useShowHealthConsentNotice } from '../consent/notices'
import { HealthButtons } from './HealthButtons'
import { HealthTeam } from './HealthTeam'

export default function HealthHome({ navigation }: BeScreen<'Health'>) {
  const t = useT()
  // The gradient's height grows with this inset, so it also covers the area behind the status bar:
  // an inset of 47 makes it 187 high.
  const { top } = useSafeAreaInsets()
  // Only matters when there are no conversations: it then picks the row for members who still
  // await their cover over the ordinary empty row.
  const awaitsCover = useAwaitsCover()
  // Handed to the list as refreshesToo, because the sessions in its header come from a query of
  // their own.
  const sessions = useUpcomingSessions().query
  useShowHealthConsentNotice()
  // The keys are then ready by the time that the member writes.
  useEncryptionKeys()

  // The list does the deleting and reports a failure here, where it is logged as a warning and
  // told to the member.
  function reportFailedDeletion(error: unknown) {
    Logger.warn('Failed to delete medical conversation', { error })
    tellFailure(error, t('app:healthTab.conversations.deletionFailed'))
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="pink-to-blue-header" animated height={top + 140} animateOnScroll={false} />
      <Screen.Nav
        isRoot
        title={t('app:tabIconLabelHealth')}
        rightItem={<HomeTumbitFace style={{ backgroundColor: 'transparent' }} />}
      />
      <CoverageBanner />
      <MedicalChatConversationsList
        header={
          <VStack gap="$px24" sx={{ paddingTop: '$px8' }}>
            <HealthButtons />
            <UpcomingSessionsList onOpen={(step) => navigation.navigate(...step)} />
            <SectionTitle>{t('app:healthTab.conversations.title')}</SectionTitle>
          </VStack>
        }
        footer={<HealthTeam />}
        refreshesToo={[sessions]}
        LoadingComponent={LoadingRow}
        renderEmpty={() => (awaitsCover ? <FakeMedicalConversationList /> : <NoConversation />)}
        onOpen={(conversation) => navigation.navigate('MedicalConversation', conversation)}
        onErrorDeleted={reportFailedDeletion}
      />
    </Screen.Container>
  )
}

/**
 * The placeholder has no text, so the box is one accessible element with a role and a label that a
 * screen reader can announce.
 */
function LoadingRow() {
  const t = useT()
  return (
    <Box accessible role="progressbar" aria-label={t('app:healthTab.conversations.loading')}>
      <ListItemPlaceholder backgroundColor="grey" />
    </Box>
  )
}

/**
 * For members who can start a conversation but have none yet.
 */
function NoConversation() {
  const t = useT()
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'Bubble', size: 'size32', color: 'grey700' }}
      title={t('app:healthTab.conversations.none.title')}
      subtitle={t('app:healthTab.conversations.none.subtitle')}
    />
  )
}

/**
 * Not a list but a single row, which stands where the conversations would be while the cover is
 * awaited.
 */
function FakeMedicalConversationList() {
  const t = useT()
  return (
    <ListItem
      decorProps={{ type: 'emoji', visual: '⛔️', size: 'size32' }}
      title={t('app:healthTab.medicalChat.fakeMedicalConversationList.title')}
      subtitle={t('app:healthTab.medicalChat.fakeMedicalConversationList.subtitle')}
    />
  )
}
