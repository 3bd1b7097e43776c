import { usePecRequestStatusQuery } from '@/api-sdk/fr/insurance/pecRequests'
import { Alert, Box, ListItem, Screen, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { ScreenShareDocumentButton } from '@/shared/common-mobile/papers/looking/ScreenShareDocumentButton'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { useCoverEndBefore } from '../../../policy/coverEndBefore'
import { useT, type FrScreen } from '../../../typed'
import { getPecRequestDisplayInfo } from '../../papers/sent/pecRequestTag'
import { StatusTag } from '../../papers/sent/StatusTag'

const PDF = 'application/pdf'
const icon = (visual: 'Hospital' | 'Calendar' | 'Document') =>
  ({ type: 'icon', visual, size: 'size32' }) as const

export default function PECRequestDetailScreen({ navigation, route }: FrScreen<'PECRequestDetail'>) {
  const { pecRequest } = route.params
  const { id, establishment, careDate, careEndDate } = pecRequest
  const t = useT()
  const { data, isError, refetch } = usePecRequestStatusQuery(id)
  const isWithdrawn = data?.status === 'pec_rejected' || data?.status === 'pec_cancelled'
  const coverEnd = useCoverEndBefore(pecRequest)
  // Whoever shows an agreement that no longer holds would get the hospital's bill.
  const publicUri = isWithdrawn || coverEnd ? undefined : pecRequest.publicUri
  const title = t('app:pecRequest.title')
  const agreement = t('app:pecRequestDetail.document.title')
  const standing = data && t.fromServer(`app:pecRequestDetail.status.${data.status}`)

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
          footer={<StatusTag tag={getPecRequestDisplayInfo(pecRequest, data?.status, t, coverEnd)} />}
        />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {coverEnd && !isWithdrawn ? (
            <Alert variant="warning">{t('app:pecRequestDetail.afterCover', { lastDay: coverEnd })}</Alert>
          ) : standing ? (
            <Alert variant={data?.status === 'pec_rejected' ? 'negative' : 'informative'}>{standing}</Alert>
          ) : !data && isError ? (
            <IncompleteNotice message={t('app:pecRequestDetail.statusUnknown')} onRetry={refetch} />
          ) : null}
          <Box>
            {establishment ? (
              <ListItem
                title={establishment}
                subtitle={t('app:pecRequestDetail.establishment')}
                decorProps={icon('Hospital')}
              />
            ) : null}
            <ListItem
              title={
                careEndDate && careEndDate !== careDate
                  ? t('app:pecRequestDetail.stay.period', { careDate, careEndDate })
                  : // Who doesn't know the day of departure leaves it out.
                    t(`app:pecRequestDetail.stay.${careEndDate ? 'day' : 'from'}`, { careDate })
              }
              subtitle={t('app:pecRequestDetail.stay.label')}
              decorProps={icon('Calendar')}
            />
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
          </Box>
          <ContactUsLink page="document_details" display="list" />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
