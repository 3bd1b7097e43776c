import { BaseText, Emoji, PressArea, shadows } from '@/design-system'
import { formatNumber } from '@/foundation/money'
import { currentLocale } from '@/foundation/texts'
import { useBerries } from '../../../shopping/berries'
import { useFrNavigation, useT } from '../../../typed'

interface Props {
  /** Shows in place of what the member holds. */
  forcedAmount?: number
}

/** How many berries the member holds. A press tells what they buy. Nothing without berries. */
export function BerriesCount({ forcedAmount }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const berries = useBerries()
  if (!berries) return null
  const count = forcedAmount ?? berries.amount
  return (
    <PressArea
      aria-label={t('shop:berriesCount', { count })}
      onPress={() => navigation.navigate('ShopBerriesEducationModal')}
      hitSlop={6}
      sx={{
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'center',
        gap: '$px4',
        paddingHorizontal: '$px8',
        paddingVertical: '$px4',
        borderWidth: 1,
        borderColor: '$grey100',
        borderRadius: '$px16',
        backgroundColor: 'white',
      }}
      style={shadows.sm}
    >
      <Emoji visual="🫐" size={24} />
      <BaseText size="$text200" weight="medium" color="$grey900">
        {formatNumber(count, currentLocale())}
      </BaseText>
    </PressArea>
  )
}
