import { Alert, BottomSheet, Button } from '@/design-system'
import { useT, type FrScreen } from '../../../typed'

export default function LightSuccessfulDocUploadScreen({ navigation }: FrScreen<'LightSuccessfulDocUpload'>) {
  const t = useT()
  const leave = () => navigation.navigate('InsuranceTab')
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
