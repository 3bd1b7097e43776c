import { BaseText, BottomSheet, Button, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type WalkScreen } from '../typed'

type Props = WalkScreen<'WalkingChallengeNotEnoughBerries'>

export default function WalkingChallengeNotEnoughBerriesScreen({ route }: Props) {
  const t = useT()
  const close = useCloseScreen()
  const { minBerries } = route.params
  return (
    <BottomSheet.View closeButton="close" title={t('walkingChallenge:notEnoughBerriesModal.title')}>
      <VStack gap="$px16">
        <BaseText color="$grey800">
          {t('walkingChallenge:notEnoughBerriesModal.paragraphs.first', { minBerries })}
        </BaseText>
        <BaseText color="$grey800">
          {t.rich('walkingChallenge:notEnoughBerriesModal.paragraphs.second', {
            b: <BaseText weight="medium" />,
          })}
        </BaseText>
        <Button onPress={close}>{t('walkingChallenge:common.continue')}</Button>
      </VStack>
    </BottomSheet.View>
  )
}
