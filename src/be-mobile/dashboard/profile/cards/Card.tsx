import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { Box, HStack, Icon, PressArea, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { cardLook } from '@/shared/common-mobile/insurance-card/backgrounds'
import { InsuranceCard } from '@/shared/common-mobile/insurance-card/InsuranceCard'
import { hasStarted } from '@/foundation/dates'
import { useOpen, useT } from '../../../typed'
import { fullName } from '../../family/people'
import { NetworkLogo } from './NetworkLogo'

interface Props {
  dependent: BeDependent
  /** The person's place in the family, which gives the card its colour. */
  index: number
  activationDate: string | null
}

const margins = { marginHorizontal: '$px16', marginTop: '$px16' } as const

export function Card({ dependent, index, activationDate }: Props) {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const { data: capabilities } = useCapabilitiesQuery()
  const { backgroundImage, textColor: color } = cardLook(index)
  const isActive = !activationDate || hasStarted(activationDate, today)

  const card = (
    <InsuranceCard
      shadow
      backgroundImage={backgroundImage}
      topRightChildren={
        <HStack gap="$px12" sx={{ marginTop: '$px8' }}>
          {capabilities?.hospitalization && <NetworkLogo network="hospital" color={color} />}
          <NetworkLogo network="pharmacy" color={color} />
        </HStack>
      }
      bottomLeftChildren={
        <>
          <Text size="size16" weight="bold" color={color} maxFontSizeMultiplier={1.5}>
            {fullName(dependent.user)}
          </Text>
          <Text size="size16" weight="medium" color={color} maxFontSizeMultiplier={1.5}>
            {isActive
              ? t('app:cards.showDetails')
              : t('app:cards.cardWillBeActiveMessage', { activationDate })}
          </Text>
        </>
      }
      bottomRightChildren={isActive && <Icon visual="ArrowRight" color={color} />}
    />
  )
  if (!isActive) return <Box sx={margins}>{card}</Box>
  return (
    <PressArea sx={margins} onPress={open('CardDetails', { userId: dependent.user.id })}>
      {card}
    </PressArea>
  )
}
