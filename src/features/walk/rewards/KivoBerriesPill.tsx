import { BaseText, Emoji, HStack, shadows, type ShadowPreset } from '@/design-system'
import { numberWithSpaces } from '../numbers'
import { useT } from '../typed'

interface Props {
  amount: number
  size: 'small' | 'medium'
  /** More than the member has. */
  disabled?: boolean
  shadowSetting?: ShadowPreset
}

/** An amount of berries, as a price or a gift. */
export function KivoBerriesPill({ amount, size, disabled, shadowSetting }: Props) {
  const t = useT()
  const isSmall = size === 'small'
  return (
    <HStack
      role="img"
      accessible
      aria-label={t('walkingChallenge:common.berries', { count: amount })}
      gap="$px4"
      style={shadowSetting && shadows[shadowSetting]}
      sx={{
        alignItems: 'center',
        alignSelf: 'flex-start',
        paddingHorizontal: isSmall ? '$px8' : '$px16',
        paddingVertical: '$px4',
        borderWidth: 1,
        borderColor: '$grey100',
        borderRadius: '$px32',
        backgroundColor: 'white',
      }}
    >
      <Emoji visual="🫐" size={isSmall ? 24 : 32} style={{ opacity: disabled ? 0.4 : 1 }} />
      <BaseText size="$text200" weight="medium" color={disabled ? '$grey400' : '$indigo700'}>
        {numberWithSpaces(amount)}
      </BaseText>
    </HStack>
  )
}
