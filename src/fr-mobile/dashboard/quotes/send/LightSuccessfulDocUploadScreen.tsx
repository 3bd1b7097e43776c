import { Alert, BottomSheet, Button } from '@/design-system'
import { useOpen, useT } from '../../../typed'

export default function LightSuccessfulDocUploadScreen() {
  const t = useT()
  const leave = useOpen()('InsuranceTab')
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
