import { useState } from 'react'
import { BottomSheet, Button, ListItem } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { forgetDrafts } from '../conversation/composer/drafts'
import { outbox } from '../conversation/outbox'
import { useT, type ClinicScreen } from '../typed'
import { useClinicConsent, useConsentRecord, usePreventionConsent } from './useConsents'

export default function WithdrawConsentScreen({ route }: ClinicScreen<'HealthServicesConsentWithdrawModal'>) {
  const { service } = route.params
  const t = useT()
  const close = useCloseScreen()
  const { useHasChildren } = useConsentRecord()
  const hasChildren = useHasChildren()
  const update = {
    prevention: usePreventionConsent().updatePreventionConsent,
    clinic: useClinicConsent().updateClinicConsent,
  }[service]
  const { guard, isSending } = useSendGuard()
  const [deleteExistingData, setDeleteExistingData] = useState(false)

  async function withdraw() {
    if (!(await update({ accepted: false, deleteExistingData }))) return
    // The conversations are gone, and what was never sent to them goes too.
    if (service === 'clinic' && deleteExistingData) {
      outbox.clear()
      forgetDrafts()
    }
    close()
  }

  return (
    <BottomSheet.View
      title={t('consent:healthServicesConsentWithdrawModal.title')}
      message={
        // Whoever may have children is told that it is about them, too.
        service === 'prevention' && hasChildren !== false
          ? t('consent:healthServicesConsentWithdrawModal.body.prevention.paragraphWithChildren')
          : t(`consent:healthServicesConsentWithdrawModal.body.${service}.paragraph`)
      }
      closeButton="close"
      footer={
        <Button size="lg" progress={isSending} onPress={() => guard(withdraw)}>
          {t(`consent:healthServicesConsentWithdrawModal.body.${service}.confirm`)}
        </Button>
      }
    >
      <ListItem
        title={t('consent:healthServicesConsentWithdrawModal.body.delete')}
        subtitle={t(`consent:healthServicesConsentWithdrawModal.body.${service}.subtitle`)}
        optionProps={{
          type: 'switch',
          value: deleteExistingData,
          disabled: isSending,
          onChange: setDeleteExistingData,
        }}
      />
    </BottomSheet.View>
  )
}
