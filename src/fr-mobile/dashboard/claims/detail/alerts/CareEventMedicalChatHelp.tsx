/*
 * Offers a medical chat below a settled claim, with one button to start it and another to learn
 * about it. The parent owns the visibility: onClose only tells it to stop rendering this.
 */
import { BaseText, HStack, Icon } from '@/design-system'
import { useT, type Open } from '../../../../typed'
import { AlertButton, StatusAlert } from './StatusAlert'

export function CareEventMedicalChatHelp({ open, onClose }: { open: Open; onClose: () => void }) {
  const t = useT()
  // Calling open here navigates nowhere yet, it builds the press handler. AlertButton draws
  // nothing without one, so a destination that had no handler would lose its button.
  const discuss = open('MedicalChat', undefined, { button: 'medical_chat_care_event_cta_discuss' })
  const learn = open('ClinicPresentation', undefined, { button: 'medical_chat_care_event_cta_know' })
  return (
    <StatusAlert
      icon={<Icon visual="MedicalChat" />}
      title={t('app:careEventMedicalChatHelp.alert.title')}
      text={
        <BaseText size="size14" color="grey700" maxFontSizeMultiplier={1.5}>
          {t('app:careEventMedicalChatHelp.alert.paragraph.first')}
        </BaseText>
      }
      onClose={onClose}
    >
      <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
        <AlertButton onPress={discuss}>{t('app:careEventMedicalChatHelp.alert.cta.first')}</AlertButton>
        <AlertButton variant="secondary" onPress={learn}>
          {t('app:careEventMedicalChatHelp.alert.cta.second')}
        </AlertButton>
      </HStack>
    </StatusAlert>
  )
}
