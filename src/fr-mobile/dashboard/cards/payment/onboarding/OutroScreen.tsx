import { Button, Emoji, HStack, Icon, Li, Ol, Screen, Text, VStack } from '@/design-system'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { device } from '@/platform/device'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useOpen, useT } from '../../../../typed'
import { GuardedCardNumbers } from '../CardNumbers'

export default function KivoPaymentCardOnboardingOutro() {
  const t = useT()
  const leave = useOpen()('InsuranceTab')
  usePreventNavigatingBack({ customAndroidHandler: leave })
  const isInFront = useIsRouteFocused()
  const system = device.os === 'ios' ? 'ios' : 'android'

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav rightItem={<Screen.NavButton visual="Close" onPress={leave} />} />
      <Screen.ScrollView>
        <Icon visual="Wallet" variant="action" size="size40" sx={{ marginLeft: '$px16' }} />
        <Screen.Title title={t(`app:kivoPaymentCardOnboarding.outro.title.${system}`)} />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <VStack>
            <Ol indentLevel={0}>
              {t.list(`app:kivoPaymentCardOnboarding.outro.todolist.${system}`).map((step) => (
                <Li key={step}>{step}</Li>
              ))}
            </Ol>
          </VStack>
          <HStack gap="$px8">
            <Emoji visual="index_pointing_up" size="size24" />
            <Text size="size14" color="grey700" sx={{ flex: 1 }}>
              {t('app:kivoPaymentCardOnboarding.outro.disclaimer')}
            </Text>
          </HStack>
          {/* Whoever comes back is asked again. */}
          {isInFront && <GuardedCardNumbers onRefused={leave}>{(details) => details}</GuardedCardNumbers>}
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Button onPress={leave}>{t('app:kivoPaymentCardOnboarding.outro.cta')}</Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
