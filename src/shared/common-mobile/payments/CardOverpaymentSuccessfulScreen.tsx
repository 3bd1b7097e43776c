import { CommonActions } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { Button, Paragraph, Screen, VStack } from '@/design-system'
import { textHook } from '@/foundation/texts'
import type { ScreenProps } from '../app/feature'
import { usePreventNavigatingBack } from '../navigation/usePreventNavigatingBack'
import { SuccessView } from '../screens/SuccessView'
import type { RepaymentResultRoutes, RepaymentResultTextKey } from './feature'

const useT = textHook<RepaymentResultTextKey>()

export default function CardOverpaymentSuccessfulScreen({
  navigation,
  route,
}: ScreenProps<RepaymentResultRoutes, 'CardOverpaymentSuccessful'>) {
  const { ctaLabel, returnTo = 'Home' } = route.params ?? {}
  const t = useT()
  const cache = useQueryClient()
  const leave = () => navigation.dispatch(CommonActions.navigate(returnTo))

  useEffect(() => void cache.invalidateQueries(), [cache])
  // The screen below may still show the debt.
  usePreventNavigatingBack({ customAndroidHandler: leave })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav />
      <Screen.ScrollView>
        <Screen.Title title={t('app:overpayment.cardOverpaymentSuccessfulScreen.title')} />
        <SuccessView />
        <VStack gap="$px24" sx={{ padding: '$px16' }}>
          <Paragraph size="size16">
            {t('app:overpayment.cardOverpaymentSuccessfulScreen.paragraph')}
          </Paragraph>
          <Button size="lg" onPress={leave}>
            {ctaLabel ?? t('app:overpayment.cardOverpaymentSuccessfulScreen.cta')}
          </Button>
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
