import { Button, Text, VStack } from '@/design-system'
import { useFrNavigation, useT } from '../../../../typed'
import { useAcuityContext } from '../context'

/** Leads to the set-up by hand, so that nobody waits for a camera that can't be used. */
export function WithoutCamera() {
  const t = useT()
  const navigation = useFrNavigation()
  const { setDistanceSetupType } = useAcuityContext()

  function measureByHand() {
    setDistanceSetupType('manual')
    navigation.replace('AcuitySetupDistanceManual')
  }
  return (
    <VStack gap="$px12">
      <Text color="grey800">{t('eyecare:setupDistanceAutomatic.withoutCamera')}</Text>
      <Button variant="secondary" onPress={measureByHand}>
        {t('eyecare:setupDistanceAutomatic.measureByHand')}
      </Button>
    </VStack>
  )
}
