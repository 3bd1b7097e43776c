import { Alert, Button, Emoji } from '@/design-system'
import { useT } from '../../../typed'

export function MedicinesAlert() {
  const t = useT()
  return (
    <Alert
      variant="informative"
      icon={<Emoji visual="💡" />}
      title={t('app:postCare.getReimbursed.medicinesAlert.title')}
      description={t('app:postCare.getReimbursed.medicinesAlert.message')}
    />
  )
}

export function ReminderToUploadAllPages() {
  const t = useT()
  return (
    <Alert
      variant="warning"
      icon={<Emoji visual="📑" />}
      title={t('app:postCare.getReimbursed.reminderToUploadAllPages.title')}
      description={t('app:postCare.getReimbursed.reminderToUploadAllPages.subtitle')}
    />
  )
}

export function ReminderForMedicalCareInHospital({ onPress }: { onPress(): void }) {
  const t = useT()
  return (
    <Alert
      variant="informative"
      icon={<Emoji visual="🏥" />}
      title={t('app:postCare.getReimbursed.reminderForMedicalCareInHospital.title')}
      description={t('app:postCare.getReimbursed.reminderForMedicalCareInHospital.subtitle')}
    >
      <Button size="sm" variant="secondary" onPress={onPress}>
        {t('app:postCare.getReimbursed.reminderForMedicalCareInHospital.cta')}
      </Button>
    </Alert>
  )
}
