import { Button, VStack } from '@/design-system'
import { useOpen, useT } from '../../typed'

/** The ways to ask for money: after a care, and before one. */
export function ClaimButtons() {
  const t = useT()
  const open = useOpen()
  return (
    <VStack gap="$px8" sx={{ paddingHorizontal: '$px16', paddingVertical: '$px8' }}>
      <Button size="lg" icon="Piggy" onPress={open('GetReimbursedFlow')}>
        {t('app:homeScreen.getReimbursed.button')}
      </Button>
      <Button variant="plain" size="sm" onPress={open('PreCareTypeChoice')}>
        {t('app:homeScreen.preCare.link')}
      </Button>
    </VStack>
  )
}
