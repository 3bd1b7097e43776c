import { BottomSheet, Button } from '@/design-system'
import { useOpen } from '@/shared/common-mobile/navigation/useOpen'
import { useT, type ClinicScreen } from '../typed'
import { NO_CONSENT, reportTo } from './results'

type Props = ClinicScreen<'HealthServicesConsentDismissValidationModal'>

export default function ConfirmRefusalScreen({ navigation, route }: Props) {
  const t = useT()
  const openHealthTab = useOpen<{ HealthTab: undefined }>()('HealthTab')

  function refuse() {
    reportTo(route.params.callerId, NO_CONSENT)
    openHealthTab()
  }

  return (
    <BottomSheet.View
      title={t('consent:healthServicesConsentDismissValidationModal.title')}
      message={t('consent:healthServicesConsentDismissValidationModal.body')}
      closeButton="close"
    >
      <BottomSheet.Actions>
        <Button size="lg" onPress={refuse}>
          {t('consent:healthServicesConsentDismissValidationModal.cta.primary')}
        </Button>
        <Button
          size="lg"
          variant="secondary"
          onPress={() => navigation.replace('HealthServicesConsentModal', route.params)}
        >
          {t('consent:healthServicesConsentDismissValidationModal.cta.secondary')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
