import { useState } from 'react'
import { Button, Card, Text, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { formatDate, formatDay } from '@/foundation/dates'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useContactUs } from '../dashboard/help/support-chat/useContactUs'
import { useT, type FrScreen } from '../typed'

export default function MFAPendingOperationScreen({ route }: FrScreen<'MFAPendingOperation'>) {
  const t = useT()
  const close = useCloseScreen()
  const contactUs = useContactUs()
  // A press after the delivery opens this screen again, without the time.
  const [requestedAt] = useState(route.params.requestedAt)

  return (
    <ScreenContainer title={t('app:mfaPendingOperation.title')} titleEmoji="🔐">
      <VStack gap="$px24">
        <Card>
          <VStack gap="$px4">
            <Text weight="bold">
              {route.params.description ?? t('app:mfaPendingOperation.noDescription')}
            </Text>
            {requestedAt ? (
              <Text color="grey700">
                {t('app:mfaPendingOperation.requestedAt', {
                  day: formatDay(requestedAt, 'day'),
                  time: formatDate(requestedAt, 'HH:MM'),
                })}
              </Text>
            ) : null}
          </VStack>
        </Card>
        <Text color="grey800">{t('app:mfaPendingOperation.advice')}</Text>
        <VStack gap="$px8">
          <Button size="lg" onPress={() => close()}>
            {t('app:mfaPendingOperation.understood')}
          </Button>
          <Button
            size="lg"
            variant="danger-secondary"
            onPress={() => contactUs({ page: 'mfa_pending_operation' })}
          >
            {t('app:mfaPendingOperation.notMe')}
          </Button>
        </VStack>
      </VStack>
    </ScreenContainer>
  )
}
