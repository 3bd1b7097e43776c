import { BottomSheet, Button, Text, VStack } from '@/design-system'
import { dial } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { formatSpanishPhoneNumber, numberFromAnywhere } from '../../../formats/phoneNumbers'
import { useT } from '../../../typed'
import { useClinicAdvice } from './useClinicAdvice'

interface Props {
  isVisible: boolean
  onClose(): void
  phoneNumber: string
  networkOrigin?: string | null
  isUrgent?: boolean
}

/** Before a call. */
export function WarningPhoneModal({ isVisible, onClose, phoneNumber, networkOrigin, isUrgent }: Props) {
  const t = useT()
  const advice = useClinicAdvice(networkOrigin, isUrgent)

  return (
    <BottomSheet.Modal
      visible={isVisible}
      onClose={onClose}
      title={t('app:phoneWarningModalSectionTitle')}
      closeButton="close"
    >
      <VStack gap="$px24">
        <Text>{advice}</Text>
        <Button icon="Phone" onPress={() => dial(numberFromAnywhere(phoneNumber))}>
          {t('app:phoneWarningModalPhoneButton', { phoneNumber: formatSpanishPhoneNumber(phoneNumber) })}
        </Button>
      </VStack>
    </BottomSheet.Modal>
  )
}
