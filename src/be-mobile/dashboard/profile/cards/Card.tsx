import { useCurrentOrLastCoverageInfoQuery, useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { Box, HStack, Icon, PressArea, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { cardLook } from '@/shared/common-mobile/insurance-card/backgrounds'
import { InsuranceCard } from '@/shared/common-mobile/insurance-card/InsuranceCard'
import { fullNameOf } from '@/foundation/strings'
import { firstDayOfCover } from '../../../member/coverageStatus'
import { useOpen, useT } from '../../../typed'
import { hasHospitalCard, isFutureDependent } from '../../coverage/delays/delays'
import { useCoverNote } from '../../coverage/delays/useCoverNote'
import { NetworkLogo } from './NetworkLogo'

interface Props {
  dependent: BeDependent
  /** The person's place in the family, which gives the card its colour. */
  index: number
}

const margins = { marginHorizontal: '$px16', marginTop: '$px16' } as const

export function Card({ dependent, index }: Props) {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const { data: cover } = useHealthCoverageQuery(dependent.user.id)
  const { backgroundImage, textColor: color } = cardLook(index)
  const note = useCoverNote(dependent)
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  const isActive = !isFutureDependent({ startDate: firstDayOfCover(dependent, info) }, today)

  const card = (
    <InsuranceCard
      shadow
      backgroundImage={backgroundImage}
      topRightChildren={
        <HStack gap="$px12" sx={{ marginTop: '$px8' }}>
          {hasHospitalCard(cover, today) && <NetworkLogo network="hospital" color={color} />}
          <NetworkLogo network="pharmacy" color={color} />
        </HStack>
      }
      bottomLeftChildren={
        <>
          <Text size="size16" weight="bold" color={color} maxFontSizeMultiplier={1.5}>
            {fullNameOf(dependent.user)}
          </Text>
          <Text size="size16" weight="medium" color={color} maxFontSizeMultiplier={1.5}>
            {note ?? t('app:cards.showDetails')}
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
