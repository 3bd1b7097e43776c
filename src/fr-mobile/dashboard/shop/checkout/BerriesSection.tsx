import type { ShopCart } from '@/api-sdk/storefront/nodes'
import {
  BaseText,
  Button,
  Card,
  Emoji,
  HeadingNext,
  HStack,
  IconButton,
  TextButton,
  VStack,
} from '@/design-system'
import { formatNumber } from '@/foundation/money'
import { currentLocale } from '@/foundation/texts'
import { Bone } from '@/shared/common-mobile/screens/LoadingList'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { cartSums, deliveryFor } from '../../../shopping/cartSums'
import { useShopMetadata } from '../../../shopping/catalogue'
import { formatShopPrice, toCents } from '../../../shopping/price'
import { useT } from '../../../typed'
import { getBerriesDiscountMinMaxSteps, getEurosFromBerries, nearestChoice } from './discount'
import type { Discount } from './useDiscount'

const TEXTS = 'shop:shopCartScreen.berriesDiscount'

/** The member chooses how many berries pay a part of the order. */
export function BerriesSection({ cart, discount }: { cart: ShopCart; discount: Discount }) {
  const t = useT()
  const { answers, applied, choices, chosen, isChanging, choose, apply } = discount
  const { berries } = discount.offer
  if (answers.some(({ isLoading }) => isLoading))
    return <Bone width="100%" height={180} borderRadius="$px16" />
  if (answers.some(({ data }) => data === undefined)) return <PendingSection queries={answers} />
  if (!berries) return null

  const { berriesPerEuro } = berries
  const { minBerries } = getBerriesDiscountMinMaxSteps(0, 0, berriesPerEuro)
  if (berries.amount < minBerries)
    return (
      <Card>
        <BaseText size="$text200">{t(`${TEXTS}.minBerries`, { minBerries })}</BaseText>
      </Card>
    )
  if (!choices.length) return null

  const isChoosing = !applied || chosen !== undefined
  // Who has taken a discount can also give it up.
  const steps = applied ? [0, ...choices] : choices
  const number = isChoosing ? nearestChoice(steps, chosen ?? Infinity) : applied
  const index = steps.indexOf(number)
  const mode = isChoosing ? 'edit' : 'noEdit'
  const step = (by: number) => choose(steps[index + by] ?? number)

  return (
    <Card>
      <VStack gap="$px16">
        <VStack gap="$px4">
          <HeadingNext level="h2" size="xs">
            {t(`${TEXTS}.title.${mode}`)}
          </HeadingNext>
          <BaseText size="$text200" color="$grey700">
            {t(`${TEXTS}.description`)}
          </BaseText>
        </VStack>
        <HStack gap="$px12" sx={{ alignItems: 'center', justifyContent: 'center' }}>
          {isChoosing && (
            <IconButton
              visual="MinusAlt"
              variant="secondary"
              accessibilityLabel={t(`${TEXTS}.fewer`)}
              disabled={index <= 0 || isChanging}
              onPress={() => step(-1)}
            />
          )}
          <HStack
            gap="$px4"
            accessible
            aria-live="polite"
            aria-label={t('shop:berriesCount', { count: number })}
            sx={{ alignItems: 'center', justifyContent: 'center', minWidth: 80 }}
          >
            <Emoji visual="🫐" size={24} />
            <BaseText size="$text400" weight="medium">
              {formatNumber(number, currentLocale())}
            </BaseText>
          </HStack>
          {isChoosing && (
            <IconButton
              visual="Plus"
              variant="secondary"
              accessibilityLabel={t(`${TEXTS}.more`)}
              disabled={index === steps.length - 1 || isChanging}
              onPress={() => step(1)}
            />
          )}
        </HStack>
        <Saving cart={cart} euros={getEurosFromBerries(number, berriesPerEuro)} />
        <Button
          variant="secondary"
          size="sm"
          progress={isChanging}
          onPress={() => (isChoosing ? apply(number) : choose(number))}
        >
          {t(`${TEXTS}.cta.${mode}`)}
        </Button>
        {!isChoosing && (
          <TextButton disabled={isChanging} sx={{ alignSelf: 'center' }} onPress={() => apply(0)}>
            {t(`${TEXTS}.cta.remove`)}
          </TextButton>
        )}
      </VStack>
    </Card>
  )
}

/** What the berries take off. A smaller order may no longer be delivered free, and then cost more than without them. */
function Saving({ cart, euros }: { cart: ShopCart; euros: number }) {
  const t = useT()
  const fees = useShopMetadata().data?.deliveryFees
  const { lines } = cartSums(cart)
  const left = lines - toCents(euros)
  const delivery = deliveryFor(left, fees)
  return (
    <VStack gap="$px4" aria-live="polite">
      <BaseText size="$text200" align="center">
        {t(`${TEXTS}.eurosAmount`, { amount: formatShopPrice(euros) })}
      </BaseText>
      {delivery > deliveryFor(lines, fees) && (
        <BaseText size="$text200" align="center" color="warning700HighContrast">
          {t(`${TEXTS}.deliveryLost`, { total: formatShopPrice((left + delivery) / 100) })}
        </BaseText>
      )}
    </VStack>
  )
}
