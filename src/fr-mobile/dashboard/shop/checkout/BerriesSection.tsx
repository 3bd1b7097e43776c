import { useState } from 'react'
import { BaseText, Button, Card, Emoji, HeadingNext, HStack, IconButton, VStack } from '@/design-system'
import { formatNumber } from '@/foundation/money'
import { currentLocale } from '@/foundation/texts'
import { Bone } from '@/shared/common-mobile/screens/LoadingList'
import { formatShopPrice } from '../../../shopping/price'
import { useT } from '../../../typed'
import { getBerriesDiscountMinMaxSteps, getEurosFromBerries, nearestChoice } from './discount'
import type { Discount } from './useDiscount'

const TEXTS = 'shop:shopCartScreen.berriesDiscount'

/** The member chooses how many berries pay a part of the order. */
export function BerriesSection({ discount }: { discount: Discount }) {
  const t = useT()
  const { applied, choices, unmet, isChanging } = discount
  const { berries } = discount.offer
  const [chosen, setChosen] = useState<number>()
  if (discount.isPending) return <Bone width="100%" height={180} borderRadius="$px16" />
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

  const isChoosing = !applied || chosen !== undefined || unmet !== undefined
  // Who has taken a discount can also give it up.
  const steps = applied ? [0, ...choices] : choices
  const number = isChoosing ? nearestChoice(steps, unmet ?? chosen ?? Infinity) : applied
  const index = steps.indexOf(number)
  const mode = isChoosing ? 'edit' : 'noEdit'

  function step(by: number) {
    discount.forget()
    setChosen(steps[index + by])
  }
  function press() {
    setChosen(isChoosing ? undefined : applied)
    if (isChoosing) discount.apply(number)
  }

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
        <BaseText size="$text200" align="center">
          {t(`${TEXTS}.eurosAmount`, {
            amount: formatShopPrice(getEurosFromBerries(number, berriesPerEuro)),
          })}
        </BaseText>
        <Button variant="secondary" size="sm" progress={isChanging} onPress={press}>
          {t(`${TEXTS}.cta.${mode}`)}
        </Button>
      </VStack>
    </Card>
  )
}
