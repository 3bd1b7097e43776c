import type { EsDependent } from '@/api-sdk/es/family'
import { PressArea, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { cardLook } from '@/shared/common-mobile/insurance-card/backgrounds'
import { InsuranceCard } from '@/shared/common-mobile/insurance-card/InsuranceCard'
import { isCoverToCome } from '../../../member/isCoverToCome'
import { useT } from '../../../typed'
import { prettifyCardNumber } from '../cardNumbers'
import { useCopy } from '../useCopy'

interface Props {
  dependent: EsDependent
  /** The person's place in the family, which picks the colours. */
  index: number
  coverageStartDate: string | null | undefined
}

export function MemberCard({ dependent: { user, zirMagneticCardNumber }, index, coverageStartDate }: Props) {
  const t = useT()
  const copy = useCopy()
  const { backgroundImage, textColor } = cardLook(index)
  const today = useToday()
  const isWaiting = isCoverToCome(coverageStartDate, today)
  const number = isWaiting ? '' : prettifyCardNumber(zirMagneticCardNumber ?? '')

  const card = (
    <InsuranceCard
      shadow
      backgroundImage={backgroundImage}
      topRightChildren={
        <Text size="size14" weight="bold" color={textColor} sx={{ marginTop: 8, letterSpacing: 4 }}>
          ZIR
        </Text>
      }
      bottomLeftChildren={
        <>
          <Text size="size16" weight="bold" color={textColor}>
            {[user.firstName, user.lastName].join(' ')}
          </Text>
          <Text size="size14" weight="medium" color={textColor}>
            {isWaiting ? t('app:cardTabLabelCoverageNotStarted', { date: coverageStartDate }) : number}
          </Text>
        </>
      }
    />
  )
  // The card itself says from when it is valid.
  if (isWaiting) return card
  return (
    <>
      {number ? (
        <PressArea onPress={() => copy(number, t('app:cardTabCopyNumberToast'))}>{card}</PressArea>
      ) : (
        card
      )}
      <Text size="size14" color="grey700" textAlign="center">
        {t(number ? 'app:cards.copyHint' : 'app:cards.numberToCome')}
      </Text>
    </>
  )
}
