/*
 * Puts a sheet of advice between the wish to call a clinic and the call itself. A page takes
 * `call` and `warning` from the hook, draws the element and passes a number to the function; the
 * sheet then opens, and its button dials. The number is kept as it was given, and is converted
 * separately for dialling and for display.
 */
import { useState } from 'react'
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
  /** The one that was searched for. */
  specialtyCode?: string
}

/** Before a call. */
export function WarningPhoneModal({ isVisible, onClose, phoneNumber, networkOrigin, specialtyCode }: Props) {
  const t = useT()
  const { atClinic } = useClinicAdvice(networkOrigin, specialtyCode)

  return (
    <BottomSheet.Modal
      visible={isVisible}
      onClose={onClose}
      title={t('app:phoneWarningModalSectionTitle')}
      closeButton="close"
    >
      <VStack gap="$px24">
        <Text>{atClinic}</Text>
        <Button icon="Phone" onPress={() => dial(numberFromAnywhere(phoneNumber))}>
          {t('app:phoneWarningModalPhoneButton', { phoneNumber: formatSpanishPhoneNumber(phoneNumber) })}
        </Button>
      </VStack>
    </BottomSheet.Modal>
  )
}

/** `call` shows the warning first. The page draws it as `warning`. */
export function useWarnedCall(clinic: Pick<Props, 'networkOrigin' | 'specialtyCode'>) {
  // The number and the visibility share one state, so opening sets both in one update.
  const [calling, setCalling] = useState({ phoneNumber: '', isVisible: false })
  // Closing keeps the number, so the button's text doesn't change as the sheet goes.
  const onClose = () => setCalling({ ...calling, isVisible: false })
  return {
    call: (phoneNumber: string) => setCalling({ phoneNumber, isVisible: true }),
    warning: <WarningPhoneModal {...clinic} {...calling} onClose={onClose} />,
  }
}
