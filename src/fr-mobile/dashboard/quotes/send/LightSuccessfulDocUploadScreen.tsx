import { Alert, BottomSheet, Button } from '@/design-system'
import { useT } from '../../../typed'
import { useLeaveForInsurance } from '../../papers/post-care/useLeaveForInsurance'

export default function LightSuccessfulDocUploadScreen() {
  const t = useT()
  const leave = useLeaveForInsurance()
  return (
    <BottomSheet.View
      emojis={['🎊']}
      title={t('frShared:postCareActionsScreenV2.successfulDocUpload.title')}
      onClose={leave}
    >
      <Alert
        variant="informative"
        title={t('frShared:postCareActionsScreenV2.successfulDocUpload.alert.title')}
        description={t('frShared:postCareActionsScreenV2.successfulDocUpload.alert.content')}
      />
      <BottomSheet.Actions>
        <Button onPress={leave}>
          {t('frShared:postCareActionsScreenV2.successfulDocUpload.buttons.understood')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
