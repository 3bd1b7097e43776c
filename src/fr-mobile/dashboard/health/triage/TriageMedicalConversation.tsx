import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { Box, ListHeader, ListItem, VStack } from '@/design-system'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useOpen, useT, type FrRoutes } from '../../../typed'
import { useItemsWithHPAvailableForTriage } from '../../help/professionals/offeredTopics'
import { useNavigateToSelectedTriageItem } from './destinations'
import { LiviCard } from './LiviCard'
import { TherapyCard } from './TherapyCard'

type Props = NonNullable<FrRoutes['MedicalChat']>

export function TriageMedicalConversation({ defaultMessage, modalitiesRestricted, triageItemKeys }: Props) {
  const t = useT()
  const open = useOpen()
  const openTopic = useNavigateToSelectedTriageItem()
  const { items, isInitialLoading, isIncomplete, refetch } = useItemsWithHPAvailableForTriage()
  const offered = items.filter(({ key }) => !triageItemKeys || triageItemKeys.includes(key))
  const offersVideo = !modalitiesRestricted || modalitiesRestricted.includes('video')
  const offersTherapy = !modalitiesRestricted || modalitiesRestricted.includes('therapy')

  return (
    <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
      {isInitialLoading ? (
        <LoadingRows picture={32} />
      ) : (
        <Box>
          {isIncomplete && (
            <IncompleteNotice message={t('app:triageMedicalConversation.failed')} onRetry={refetch} />
          )}
          {offered.map((item) => {
            const onPress = openTopic(item, { modalities: modalitiesRestricted, defaultMessage })
            return (
              <ListItem
                key={item.key}
                size="md"
                title={item.title}
                decorProps={{ type: 'icon', visual: item.visual, size: 'size32', variant: 'action500' }}
                variant={onPress ? 'default' : 'disabled'}
                onPress={onPress}
              />
            )
          })}
          {(offersVideo || offersTherapy) && (
            <>
              <ListHeader title={t('app:triageMedicalConversation.video.title')} />
              <VStack gap="$px16">
                {offersVideo && <LiviCard onPress={open('Telemedicine')} />}
                {offersTherapy && (
                  <TherapyCard
                    onPress={open('BookingEntrypoint', { sessionType: TherapistBookingSessionType.Therapy })}
                  />
                )}
              </VStack>
            </>
          )}
        </Box>
      )}
      {/* The emergency numbers wait for no request. */}
      <EmergencySection onPress={open('EmergencyResources')} />
    </VStack>
  )
}
