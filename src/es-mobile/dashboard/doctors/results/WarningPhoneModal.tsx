import { BottomSheet, Button, Text, VStack } from '@/design-system'
import { dial } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { formatSpanishPhoneNumber, numberFromAnywhere } from '../../../formats/phoneNumbers'
import { useIsInNetwork } from '../../../member/enrollments'
import { useCoverToCome } from '../../../member/useCoverToCome'
import { useT } from '../../../typed'

interface Props {
  isVisible: boolean
  onClose(): void
  phoneNumber: string
  networkOrigin?: string | null
}

/** Before a call: the clinic knows the member under the partner network's name, not ours. */
export function WarningPhoneModal({ isVisible, onClose, phoneNumber, networkOrigin }: Props) {
  const t = useT()
  const { isLoggedIn } = useIsLoggedIn()
  const date = useCoverToCome()
  const isInNetwork = useIsInNetwork()
  const origin = networkOrigin === 'gira' ? 'Gira Dental' : 'ZIR'

  function advice() {
    // A visitor may be insured already, or only from next month.
    if (!isLoggedIn) return t('app:phoneWarningModalVisitor', { origin })
    // An appointment outlasts the cover, and so does the way to a doctor's page.
    if (isInNetwork === false) return t('app:phoneWarningModalNotCovered')
    return date
      ? t('app:phoneWarningModalCoverToCome', { date, origin })
      : t('app:phoneWarningModalText', { origin })
  }

  return (
    <BottomSheet.Modal
      visible={isVisible}
      onClose={onClose}
      title={t('app:phoneWarningModalSectionTitle')}
      closeButton="close"
    >
      <VStack gap="$px24">
        <Text>{advice()}</Text>
        <Button icon="Phone" onPress={() => dial(numberFromAnywhere(phoneNumber))}>
          {t('app:phoneWarningModalPhoneButton', { phoneNumber: formatSpanishPhoneNumber(phoneNumber) })}
        </Button>
      </VStack>
    </BottomSheet.Modal>
  )
}
