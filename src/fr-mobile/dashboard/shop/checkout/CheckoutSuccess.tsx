import { BaseText, Button, HeadingNext, Plimsy, Screen, VStack } from '@/design-system'

interface Props {
  title: string
  subtitle: string
  /** Without both of these, only the way back shows. */
  viewOrderText?: string
  onViewOrder?: () => void
  backToShoppingText: string
  onClose: () => void
}

/** Thanks for an order, whichever store it comes from. */
export function CheckoutSuccess(props: Props) {
  const { title, subtitle, viewOrderText, onViewOrder, backToShoppingText, onClose } = props
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="green-to-blue-fullscreen" />
      <Screen.Nav rightItem={<Screen.BackButton visual="Close" onPress={onClose} />} />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
        <Screen.Wrapper>
          <VStack gap="$px8" sx={{ alignItems: 'center' }}>
            <Plimsy expression="pleased" size={192} />
            <HeadingNext level="h1" size="md" align="center">
              {title}
            </HeadingNext>
            <BaseText color="$grey700" align="center" sx={{ marginBottom: '$px16' }}>
              {subtitle}
            </BaseText>
            {onViewOrder && viewOrderText && <Button onPress={onViewOrder}>{viewOrderText}</Button>}
            <Button variant="secondary" onPress={onClose}>
              {backToShoppingText}
            </Button>
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
