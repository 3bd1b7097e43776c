import { usePecRequestStatusQuery } from '@/api-sdk/fr/insurance/pecRequests'
import { Box, ListItem, Screen, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { ScreenShareDocumentButton } from '@/shared/common-mobile/papers/looking/ScreenShareDocumentButton'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useCoverEndBefore } from '../../../policy/coverEndBefore'
import { useT, type FrScreen } from '../../../typed'
import { describeStay, getPecStage, toPecTag, type PecStage } from '../../papers/sent/pecRequestTag'
import { StatusTag } from '../../papers/sent/StatusTag'
import { ContactButton, StatusAlert } from '../detail/alerts/StatusAlert'

const PDF = 'application/pdf'

/** Of the stages in which the member has to see to it, with our help. */
const ALERT_COLORS: Partial<Record<PecStage, 'warning' | 'negative'>> = {
  unanswered: 'warning',
  coverToCheck: 'warning',
  rejected: 'negative',
}

const icon = (visual: 'Hospital' | 'Calendar' | 'Document') =>
  ({ type: 'icon', visual, size: 'size32' }) as const

export default function PECRequestDetailScreen({ navigation, route }: FrScreen<'PECRequestDetail'>) {
  const { pecRequest } = route.params
  const { id, establishment } = pecRequest
  const t = useT()
  const { data, isLoading, isError, refetch } = usePecRequestStatusQuery(id)
  const coverEnd = useCoverEndBefore(pecRequest)
  const stage = getPecStage(pecRequest, data?.status, isLoading ? undefined : coverEnd)
  // Whoever shows an agreement that no longer holds would get the hospital's bill.
  const isWithdrawn = stage === 'rejected' || stage === 'cancelled' || coverEnd !== undefined
  const publicUri = isWithdrawn ? undefined : pecRequest.publicUri
  const title = t('app:pecRequest.title')
  const days = describeStay(pecRequest, t)
  const agreement = t('app:pecRequestDetail.document.title')

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={title}
        leftItem={<Screen.BackButton />}
        rightItem={
          publicUri && <ScreenShareDocumentButton fileUri={publicUri} mimeType={PDF} fileName={agreement} />
        }
      />
      <Screen.ScrollView>
        <Screen.Title
          emojis={['🏥']}
          title={title}
          footer={<StatusTag tag={toPecTag(pecRequest, stage, t)} />}
        />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {stage ? (
            <StatusAlert
              color={ALERT_COLORS[stage] ?? 'informative'}
              text={t(`app:pecRequestDetail.stage.${stage}`, { lastDay: coverEnd })}
            >
              {ALERT_COLORS[stage] && <ContactButton page="document_details" />}
            </StatusAlert>
          ) : !data && isError ? (
            <IncompleteNotice message={t('app:pecRequestDetail.statusUnknown')} onRetry={refetch} />
          ) : null}
          <Box>
            {publicUri ? (
              <ListItem
                title={agreement}
                subtitle={t('app:pecRequestDetail.document.subtitle')}
                decorProps={icon('Document')}
                onPress={() =>
                  navigation.navigate('DocumentPreview', {
                    fileUri: publicUri,
                    documentType: PDF,
                    title: agreement,
                  })
                }
              />
            ) : null}
            {establishment ? (
              <ListItem
                title={establishment}
                subtitle={t('app:pecRequestDetail.establishment')}
                decorProps={icon('Hospital')}
              />
            ) : null}
            {days ? (
              <ListItem
                title={days}
                subtitle={t('app:pecRequestDetail.stay.label')}
                decorProps={icon('Calendar')}
              />
            ) : null}
          </Box>
          <ContactUsLink page="document_details" display="list" />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
