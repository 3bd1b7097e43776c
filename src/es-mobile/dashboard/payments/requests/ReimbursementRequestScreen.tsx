import { isSameId } from '@/api-sdk/core'
import { Box, ListHeader, Text, Timeline } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { formatDate, formatNumericDay } from '@/foundation/dates'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useT, type EsScreen } from '../../../typed'
import { MissingIban } from './MissingIban'
import { ReimbursementDetailsAmountsPaid } from './ReimbursementDetailsAmountsPaid'
import { ReimbursementDetailsListOfDocuments } from './ReimbursementDetailsListOfDocuments'
import { isAwaitingMoney, isReimbursementRequestDone, type ListedRequest } from './requests'
import { useListedRequests } from './useListedRequests'

export default function ReimbursementRequestScreen({
  route,
}: EsScreen<'ReimbursementDetails' | 'ReimbursementTimeline'>) {
  const { query, requests } = useListedRequests()
  const request = requests.find(({ id }) => isSameId(id, route.params.requestId))
  return (
    <WhenLoaded query={query}>
      {() => (request ? <Request request={request} /> : <EsErrorScreen onPress={() => query.refetch()} />)}
    </WhenLoaded>
  )
}

function Request({ request }: { request: ListedRequest }) {
  const { createdAt, careReceiver, doctorName, settled, outcome, noteToUser } = request
  const t = useT()
  const isDone = isReimbursementRequestDone(request)
  const date = formatNumericDay(createdAt)
  const hour = formatDate(createdAt, 'HH:MM')
  const sent = careReceiver
    ? t('app:postCare.reimbursementDetails.title.withCareReceiver', { date, careReceiver })
    : t('app:postCare.reimbursementDetails.title.withoutCareReceiver', { date })

  return (
    <ScreenContainer
      title={request.requestTitle}
      titleEmoji={request.icon}
      subtitle={doctorName ? `${sent}\n${doctorName}` : sent}
    >
      <MissingIban requests={[request]} />
      {outcome && (
        <ListHeader title={t(`app:postCare.reimbursementDetails.amounts.reimbursementStatus.${outcome}`)} />
      )}
      {noteToUser ? (
        <Text color="grey800" sx={{ marginBottom: '$px8' }}>
          {t('app:postCare.reimbursementDetails.amounts.noteToUser', { noteToUser })}
        </Text>
      ) : null}
      {settled && <ReimbursementDetailsAmountsPaid settled={settled} isPaid={!isAwaitingMoney(request)} />}
      {!outcome && (
        <Timeline.Container sx={{ paddingVertical: '$px12' }}>
          <Timeline.Step status="success" title={t('app:postCare.timeline.sent', { date, hour })} />
          <Timeline.Step
            status={isDone ? 'success' : 'ongoing'}
            title={t('app:postCare.timeline.checking')}
          />
          <Timeline.Step status={isDone ? 'ongoing' : 'pending'} title={t('app:postCare.timeline.paid')} />
        </Timeline.Container>
      )}
      <ReimbursementDetailsListOfDocuments
        documents={request.documents}
        datetimeSubmittedRequest={settled && `${date}, ${hour}`}
        thumbnailSize={settled ? 'medium' : 'small'}
      />
      <Box sx={{ marginTop: '$px24' }}>
        <ChatWithUs
          text={t('app:postCare.reimbursementDetails.helpSectionTitle')}
          displayPlimsy={false}
          size="size14"
        />
      </Box>
    </ScreenContainer>
  )
}
