import { Box, ListHeader, ListItem, VStack } from '@/design-system'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useOpen, useT, type FrRoutes } from '../../../typed'
import { useNavigateToSelectedTriageItem } from './destinations'
import { LiviCard } from './LiviCard'
import { useItemsWithHPAvailableForTriage } from './offeredTopics'

type Props = NonNullable<FrRoutes['MedicalChat']>

export function TriageMedicalConversation({ defaultMessage, modalitiesRestricted, triageItemKeys }: Props) {
  const t = useT()
  const open = useOpen()
  const openTopic = useNavigateToSelectedTriageItem()
  const { items, isInitialLoading, isIncomplete, refetch } = useItemsWithHPAvailableForTriage()
  const offered = items.filter(({ key }) => !triageItemKeys || triageItemKeys.includes(key))
  const offersVideo = !modalitiesRestricted || modalitiesRestricted.includes('video')

  return (
    <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
      {isInitialLoading ? (
        <Box sx={{ height: 240 }}>
          <LoadingScreen />
        </Box>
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
          {offersVideo && (
            <>
              <ListHeader title={t('app:triageMedicalConversation.video.title')} />
              <LiviCard onPress={open('Telemedicine')} />
            </>
          )}
        </Box>
      )}
      {/* The emergency numbers wait for no request. */}
      <EmergencySection onPress={open('EmergencyResources')} />
    </VStack>
  )
}
